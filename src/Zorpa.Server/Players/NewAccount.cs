/*
 * Builds a fresh account on each call, so that no two players share an object. CreateInTown takes
 * what Create gives and overwrites only stages and tutorial, so a change to the starting goods
 * reaches both.
 */
using PB.Character;
using PB.Home;
using PB.Letter;
using PB.UserContent;

namespace Zorpa.Backend;

/// <summary>How a player begins.</summary>
internal static class NewAccount
{
    private const string FirstCharacter = "wenri_basic";

    /// <summary>Who has played through the first hour.</summary>
    public static Account CreateInTown()
    {
        var account = Create();
        (account.Home.MaxStageNo, account.Home.NextStageNo, account.Home.UserTutorial) = (2, 3, 400);
        return account;
    }

    /// <summary>
    /// Home and Contents must be set, as message fields are null by default and Player reads
    /// through them unchecked. Energy starts full, so ChurrosRegenStart can stay 0.
    /// </summary>
    public static Account Create() => new()
    {
        Home = new PBHomeResponse
        {
            NextStageNo = Stages.First,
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
