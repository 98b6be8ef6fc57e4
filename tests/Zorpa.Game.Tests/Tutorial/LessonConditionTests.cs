/*
 * Checks three conditions a lesson can wait for against a small set of items, photos and
 * characters. Each row names a condition, what the player has won and whether the lesson may
 * begin; the test loads the tables, hands out the prizes and asks a TutorialMaterial that holds
 * this one condition.
 */
namespace Zorpa.Tests;

/// <summary>What a lesson can wait for before it begins.</summary>
public sealed class LessonConditionTests : PlayerTest
{
    /// <summary>
    /// The second value may hold several ids with spaces between them. wenri_picnic belongs to the
    /// group of wenri_basic, whom the player owns, and pesko_basic doesn't, which decides the
    /// costume rows. photo_basket counts because its set rewards a character, while the set of
    /// photo_ruby rewards ruby.
    /// </summary>
    public static TheoryData<TutorialComponent, string, bool> Conditions => new()
    {
        { new UnLockableCharExistTutorialComponent(), "wenri_picnic", true },
        { new UnLockableCharExistTutorialComponent(), "wenri_picnic pesko_basic", false },
        { new EquipCostumeExistTutorialComponent(), "wenri_picnic", true },
        { new EquipCostumeExistTutorialComponent(), "pesko_basic", false },
        { new PhotoCostumeExistTutorialComponent(), "photo_basket", true },
        { new PhotoCostumeExistTutorialComponent(), "photo_ruby", false },
        { new PhotoCostumeExistTutorialComponent(), "wenri_picnic", false },
    };

    [Theory]
    [MemberData(nameof(Conditions))]
    public void A_lesson_begins_when_what_it_speaks_of_is_there(TutorialComponent condition, string won, bool begins)
    {
        Load(
            Items(("wenri_picnic", ItemType.CHARACTER), ("pesko_basic", ItemType.CHARACTER), ("photo_basket", ItemType.PHOTO), ("photo_ruby", ItemType.PHOTO)),
            ("Photo/photo_list", """[{ "photo_id": "photo_basket", "set_no": 1 }, { "photo_id": "photo_ruby", "set_no": 2 }]"""),
            ("Photo/photo_set", """[{ "set_no": 1, "reward_id": "wenri_picnic" }, { "set_no": 2, "reward_id": "ruby" }]"""),
            ("Character/char_list", """
                [
                  { "char_id": "wenri_basic", "char_group_id": "wenri", "enable": true },
                  { "char_id": "wenri_picnic", "char_group_id": "wenri", "enable": true },
                  { "char_id": "pesko_basic", "char_group_id": "pesko", "enable": true }
                ]
                """));
        // The assignment gives its value on, so the character in play is also the one that is
        // owned.
        CharacterManager.AddCharacter(Player.InGameCharacterId = "wenri_basic", 1);
        foreach (var id in won.Split(' '))
        {
            // A prize goes both into the reward storage and among the player's items, so a
            // condition finds it in either.
            RewardStorage.AddReward(id, 1);
            Player.AddItems(id, 1);
        }
        Assert.Equal(begins, new TutorialMaterial { ConditionList = [condition] }.IsTutorialConditionSatisfied());
    }
}
