/*
 * Casts an AttackBooster in a boss stage and follows its damage multiplier and its shine through a
 * pause until both end.
 */
namespace Zorpa.Tests;

public sealed class AttackBoosterTests : StageSkillTest
{
    [Fact]
    public void A_boss_is_hurt_more_for_some_seconds_of_play()
    {
        Enter(stage: "main/30");
        Offer(new AttackBooster { DamageRatio = 2, TrailFxName = "SkillReach_Ozzi", GaugeFxName = "CellSelect_Area", SkillKeys = SkillKeyList.Parse("Time 4.5") });
        Tap();
        EndSkill();
        Assert.Equal((2, true), (Snake.SNAKE_DAMAGE_MULTIPLIER, InGameCharacter.OnAttackBooster));
        Host.Step(240);
        Assert.True(IsShining);
        Visitor.OnGamePause();
        // 4.5 seconds are 270 steps at sixty a second. 240 before the pause and 32 after it pass
        // that mark, while these 600 don't count; the multiplier stays meanwhile, and only the
        // shine is hidden.
        Host.Step(600);
        Assert.Equal((2, false), (Snake.SNAKE_DAMAGE_MULTIPLIER, IsShining));
        Visitor.OnGameResume();
        Assert.True(IsShining);
        Host.Step(32);
        Assert.Equal((1, false, false), (Snake.SNAKE_DAMAGE_MULTIPLIER, InGameCharacter.OnAttackBooster, IsShining));
        Assert.Empty(Logged);
    }

    private bool IsShining => Host.Scenes.Find<PercentClearChecker>()!.Object.Find<EffectIdentifier>().Exists();
}
