using PB.Character;
using PB.Home;
using PB.Letter;
using PB.UserContent;

namespace Zorpa.Backend;

/// <summary>How a player begins.</summary>
internal static class NewAccount
{
    /// <summary>Tutorials are still to come. Their stages lie before the first, and all up to the last count as done.</summary>
    private const int FirstStage = Stages.First, LastTutorial = 400;

    private const string FirstCharacter = "wenri_basic";

    public static Account Create() => new()
    {
        Home = new PBHomeResponse
        {
            MaxStageNo = FirstStage - 1,
            NextStageNo = FirstStage,
            UserTutorial = LastTutorial,
            FreeCoin = 1000,
            FreeRuby = 50,
            Churros = Player.FullEnergy,
            HeartLevel = 1,
            Push = true,
            IngameChId = FirstCharacter,
            UserCharacters = { new PBUserCharacter { CharId = FirstCharacter, Amount = 1 } },
        },
        Contents = new PBUserContentResponse(),
        Letters = { new PBUserLetterBox { LetterNo = 1, MessageKey = "#letter_welcome", ItemId = "coin", ItemCount = 300 } },
        LetterCount = 1,
    };
}
