/*
 * Plays stages to follow the visitor's skill from offer to end. Shots fulfil its condition and
 * bring up Medal, a tap casts it, and EndSkill lets it finish; Offer shortens the way to the tap.
 * Afterwards IsNight must be false and Seen must hold the visitor's own body alone, whether the
 * skill ended well, failed or was cut off by the end of the stage.
 */
namespace Zorpa.Tests;

public sealed class CharacterSkillTests : StageSkillTest
{
    /// <summary>The visitor on the shooter, and anybody who was borrowed to be seen large.</summary>
    private List<CharacterBody> Seen => Host.Scenes.FindAll<CharacterBody>();

    private static bool IsNight => Game.Instance.Object.Find<CharacterSkill>()!.Object.Find<EffectIdentifier>().Exists();

    [Fact]
    public void The_skill_is_offered_after_enough_shots_and_cast_by_a_tap_once()
    {
        Enter();
        Skill.Conditions[0].SkillKeys = SkillKeyList.Parse("TurnCount 2");
        Shoot();
        // One shot of two is made, so this tap must do nothing.
        Tap();
        Assert.Equal((false, false), (Medal.IsActiveInTree, Visitor.IsUsed));
        Shoot();
        Host.Step(60);
        Assert.True(Medal.IsActiveInTree);

        Tap();
        Host.Step(30);
        // During the cast one body is seen although the visitor's own object is inactive: it is
        // the borrowed one.
        Assert.Equal((true, 1, false), (IsNight, Seen.Count, Visitor.Object.IsActive));
        // The stored request notes the use while the skill still runs, not only when the stage is
        // over.
        Assert.Equal((true, true), (Visitor.IsUsed, StageManager.LoadRequest()!.UseSkill));
        Shot.Make();
        EndSkill();
        Assert.Equal((false, Visitor.GetBody()), (IsNight, Assert.Single(Seen)));
        // Three more shots would fulfil the condition of two again, but a used skill is not
        // offered a second time.
        for (var i = 0; i < 3; i++) Shoot();
        Assert.False(Medal.IsActiveInTree);
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_skill_that_could_do_nothing_is_refused_and_stays()
    {
        Enter();
        Offer(new AddTurnOnSkillUse());
        Tap();
        // The refusal comes before the cast: a balloon tells why, the cycle doesn't change, and
        // the skill is not used up.
        Host.Step();
        Assert.Equal("Nothing to aim at? Outrageous!", UIManager.GetUI<SkillExceptionBalloon>()!.Object.Find<Text>()!.Value);
        Assert.Equal((false, false), (Visitor.IsUsed, Game.Cycle.IsSkillCycle()));
        // The balloon goes by itself, while the medal stays for another try.
        Host.Step(60);
        Assert.False(UIManager.IsActivated<SkillExceptionBalloon>());
        Assert.True(Medal.IsActiveInTree);
    }

    [Fact]
    public void A_pause_leaves_the_offer_as_it_was()
    {
        Enter();
        Offer();
        UIManager.GetUI<InGameTopBg>()!.OnClickPause();
        Host.Step(30);
        UIManager.GetUI<InGamePause>()!.OnClickClose();
        Host.Step(30);
        // The tap after the pause must still cast, so neither opening nor closing the pause may
        // take the offer away.
        Tap();
        Assert.True(Host.StepUntil(() => Visitor.IsUsed, 2));
    }

    [Fact]
    public void An_offer_that_nobody_takes_ends_with_the_stage()
    {
        Enter();
        Offer();
        Game.Cycle.GoWin();
        Assert.True(Host.StepUntil(() => !Medal.IsActiveInTree));
        Assert.Empty(Logged);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_fault_in_a_skill_costs_the_skill_and_not_the_stage(bool isReady)
    {
        Enter();
        // IsReady picks the step that throws: DoReadyForSkill if false, DoAction if true. Both
        // must leave the same state and one entry in the log.
        Offer(new Faulty { IsReady = isReady });
        Tap();
        Host.Step();
        EndSkill();
        Host.Step(120);
        Assert.Equal((false, Visitor.GetBody()), (IsNight, Assert.Single(Seen)));
        // A shot can only be made if the cycle has come out of the failed skill.
        Shoot();
        Assert.Contains("out of stars", Assert.Single(Logged));
    }

    [Fact]
    public void A_stage_that_ends_meanwhile_has_its_visitor_back()
    {
        Enter();
        Offer();
        Tap();
        Host.Step(10);
        Game.Cycle.GoWin();
        // The win is played by the visitor's own body, so it has to be back on the shooter before
        // that.
        Assert.True(Host.StepUntil(() => Visitor.GetBody().IsCurrentAnimationName("In_Win")));
        Assert.False(IsNight);
        Assert.Empty(Logged);
    }

    [Fact]
    public void Who_leaves_meanwhile_finds_everything_new()
    {
        Enter("wenri_basic");
        Offer();
        Tap();
        Host.Step(10);
        // The scene is closed ten steps after the tap, in the middle of the cast. Nothing of it
        // may reach the next stage, where a skill is offered and cast from the beginning.
        Game.OnCloseGameScene();
        Enter();
        Assert.Equal((false, false, Visitor.GetBody()), (Visitor.IsUsed, Medal.IsActiveInTree, Assert.Single(Seen)));
        Offer();
        Tap();
        EndSkill();
        Shoot();
        Assert.Empty(Logged);
    }

    [Fact]
    public void Texts_tell_the_values_of_its_level()
    {
        Enter();
        // Values stand in the order of levels. Level 1 reads 5; level 2 reads 0, which has a
        // sentence of its own, and 4 from "3 4 5".
        Skill.Conditions[0].SkillKeys = SkillKeyList.Parse("TurnCount 5 0");
        Skill.Actions[0].SkillKeys = SkillKeyList.Parse("MaxCount 3 4 5");
        Assert.Equal("Ready after 5 throws.", Visitor.GetSkillCondition());
        Visitor.SetGachaStart(2);
        Assert.Equal("Ready from the very first throw!", Visitor.GetSkillCondition());
        Assert.Equal("No time to wait! Throws up to 4 balls all alone.", Visitor.GetSkillDescription());
    }

    private sealed class Faulty : BaseSkillActionComponent
    {
        public bool IsReady { get; set; }

        /// <summary>
        /// Without an objection here the cast goes on to the steps that throw.
        /// </summary>
        public override bool IsException(ISkillCaster caster) => false;

        public override void DoReadyForSkill(ISkillCaster caster) => FailIf(!IsReady);

        public override void DoAction(ISkillCaster caster, params object?[] args) => FailIf(IsReady);

        private static void FailIf(bool isNow)
        {
            if (isNow) throw new InvalidOperationException("The sky is out of stars.");
        }
    }
}
