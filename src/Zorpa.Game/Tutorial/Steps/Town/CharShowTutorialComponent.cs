/*
 * Brings the home characters back during Init, so DoAction has nothing left to do.
 */
using System.Collections;

namespace Zorpa;

/// <summary>The visitors come back.</summary>
public sealed class CharShowTutorialComponent : TutorialComponent
{
    /// <summary>Visitors with a wish come back, too.</summary>
    [Authored] public bool IsMissionCharShow { get; set; }

    public override void Init(TutorialView? view)
    {
        // Each of the three may be null, and OfType drops those before the ids are read; without
        // any wish the list of exceptions is empty.
        HomeCharacter?[] wishing =
            [CharMissionStartTutorialComponent.MissionChar, DecoMissionStartTutorialComponent.MissionChar, StoryMissionStartTutorialComponent.MissionChar];
        if (IsMissionCharShow) Home.Characters?.ShowAllHomeCharacters();
        else Home.Characters?.ShowCharacterExcept([.. wishing.OfType<HomeCharacter>().Select(character => character.CharacterId)]);
    }

    public override IEnumerator DoAction(Pos3? touched)
    {
        yield break;
    }
}
