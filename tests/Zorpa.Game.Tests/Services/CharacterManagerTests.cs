/*
 * Checks how CharacterManager reuses bodies, picks bubble colours, sorts characters into pages and
 * lets them grow. Bodies go back with CollectCharacter and come out again through
 * InstantiateCharacter, in the order they went in. The tests of pages and growth work on the
 * player's own characters, which AddCharacter and ObtainCharacter change.
 */
using PB.Stage;

namespace Zorpa.Tests;

public sealed class CharacterManagerTests : PlayerTest
{
    [Fact]
    public void Bodies_are_used_again_the_first_one_first()
    {
        var first = CharacterManager.InstantiateCharacter("wenri_basic")!;
        // The id ignores case: this body is later handed out for "wenri_basic".
        var second = CharacterManager.InstantiateCharacter("Wenri_Basic")!;
        Assert.NotSame(first, second);
        CharacterManager.CollectCharacter(first);
        CharacterManager.CollectCharacter(second);
        // Collecting a body twice must not put it into the pool twice. Otherwise the pool would
        // hold first, second, first, and the third call below would hand out a body already in
        // use.
        CharacterManager.CollectCharacter(first);
        Assert.Equal((false, null), (first.Object.IsActive, first.Object.Parent));

        Assert.Same(first, CharacterManager.InstantiateCharacter("wenri_basic"));
        Assert.True(first.Object.IsActive);
        Assert.Same(second, CharacterManager.InstantiateCharacter("wenri_basic"));
        Assert.NotSame(first, CharacterManager.InstantiateCharacter("wenri_basic"));
    }

    [Fact]
    public void A_new_scene_gets_bodies_of_its_own()
    {
        CharacterManager.AddPoolCharacter("pesko_basic");
        var old = Host.Scenes.Find<CharacterBody>(withInactive: true)!;
        // The pooled body is destroyed, and the pool must forget it too, or the next call would
        // hand out a dead one.
        CharacterManager.ClearPool();
        Assert.False(old.Exists());
        Assert.True(CharacterManager.InstantiateCharacter("pesko_basic").Exists());
    }

    [Theory]
    [InlineData("", "Durva Istel Pesko Fenlo Gavri Ozzi Wenri Brumi")]
    [InlineData("Durva Fenlo", "Durva Fenlo Istel Pesko Gavri Ozzi Wenri Brumi")]
    [InlineData("Leaf Wenri MusicNote Wenri Brumi", "Wenri Brumi Pesko Fenlo Istel Gavri Ozzi Durva")]
    public void A_stage_uses_the_colours_of_its_goals_and_then_what_differs_most(string goals, string colours)
    {
        StageManager.BalanceInfo = new PBGetStageBalanceResponse();
        // Splitting "" gives one empty goal, which names no colour and is passed over, as are Leaf
        // and MusicNote. Wenri is named twice in the last case but comes once.
        StageManager.BalanceInfo.StageGoalList.AddRange(goals.Split(' ').Select(goal => new PBStageGoal { GoalType = goal }));
        Assert.Equal(colours, string.Join(' ', CharacterManager.GetBubbleBallIds()));
    }

    [Fact]
    public void Pages_are_full_but_for_the_last_one_and_whoever_is_further_on_comes_first()
    {
        CharacterManager.AddCharacter("gavri_festival", 1);
        CharacterManager.AddCharacter("gavri_basic", 3);
        CharacterManager.AddCharacter("pesko_basic", 3);
        var pages = CharacterManager.GetCharacterGroups(4, HomeCharacterList.CharacterSort.LEVEL);
        Assert.Equal([4, 4, 4, 4], pages.Select(page => page.Count));
        // The two added with 3 come before the one with 1, and a character the player doesn't have
        // follows them.
        Assert.Equal(["pesko_basic", "gavri_basic", "gavri_festival", "ozzi_wizard"], Enumerable.Range(0, 4).Select(pages[0].GetIdAt));

        var byGrade = HomeCharacterList.CharacterSort.GRADE;
        Assert.Equal("ozzi_wizard", CharacterManager.GetCharacterGroupWithIndex(4, 0, byGrade).GetIdAt(0));
        // Index 7 lies beyond the four pages counted above and still gives a page instead of
        // failing.
        Assert.Equal("brumi_basic", CharacterManager.GetCharacterGroupWithIndex(4, 7, byGrade).GetIdAt(0));
        // An unknown id gives 0, just like one on the first page, so 0 doesn't prove that the
        // character is there.
        Assert.Equal((3, 0), (CharacterManager.GetCharacterGroupIndexOf(4, byGrade, "gavri_basic"), CharacterManager.GetCharacterGroupIndexOf(4, byGrade, "nobody")));
        // Without a sort the order is not the one by level: gavri_festival is on page 3 here but
        // was on page 0 above.
        Assert.Equal((3, 0), (CharacterManager.GetCharacterGroupIndexOf(4, "gavri_festival"), CharacterManager.GetCharacterGroupIndexOf(4, "nobody")));
    }

    [Fact]
    public void A_character_grows_until_it_is_as_high_as_it_gets()
    {
        Assert.False(CharacterManager.ObtainCharacter("wenri_basic"));
        Assert.Equal((1, 1), (CharacterManager.GetCharacter("wenri_basic")!.Amount, CharacterManager.GetNewCharacterCount()));
        CharacterManager.RemoveNewMarkOf("wenri_basic");
        Assert.Equal(0, CharacterManager.GetNewCharacterCount());

        // The first draw was made above. Each call that returns false adds one; the call that
        // returns true meets a character already at its top and adds nothing, so Amount equals
        // draws.
        var draws = 1;
        while (!CharacterManager.ObtainCharacter("wenri_basic")) draws++;
        var character = CharacterManager.GetCharacter("wenri_basic")!;
        Assert.Equal((true, draws), (character.IsMaxLevel, character.Amount));
    }
}
