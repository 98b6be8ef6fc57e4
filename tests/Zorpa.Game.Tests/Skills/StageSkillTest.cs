namespace Zorpa.Tests;

/// <summary>A visitor in a stage as players have it, whose skill a test can change.</summary>
public abstract class StageSkillTest : GameTest
{
    protected static InGameCharacter Visitor => Game.Character;

    protected static SkillMaterial Skill => Visitor.Object.Find<SkillMaterial>(withInactive: true)!;

    protected static CharacterSkillGauge Gauge => UIManager.GetUI<CharacterSkillGauge>()!;

    protected static SceneObject Medal => Gauge.Object.FindNamed("Icon", withInactive: true)!;

    /// <summary>The stage begins, and awaits the first shot.</summary>
    protected void Enter(string visitor = "durva_basic", string stage = "main/5")
    {
        AppDirector.Player = new Player { InGameCharacterId = visitor };
        DrawnStage.Choose(stage);
        var scene = Host.Scenes.Load(Scene.GAME_SCENE);
        Assert.True(Host.StepUntil(() => scene.IsDone && Game.Cycle.IsShotAwaited), string.Join('\n', Logged));
    }

    /// <summary>It does these things, needs nothing for them, and is offered now.</summary>
    protected void Offer(params List<BaseSkillActionComponent> actions)
    {
        Skill.Conditions = [];
        if (actions.Count > 0) Skill.Actions = actions;
        Visitor.CheckSkillGaugeActive();
        Host.Step(60);
    }

    protected void Tap() => Host.Tap(Medal);

    protected void EndSkill() => Assert.True(Host.StepUntil(() => !Game.Cycle.IsSkillCycle()), string.Join('\n', Logged));

    /// <summary>The player shoots, and the turn is over.</summary>
    protected void Shoot()
    {
        var balls = Game.Shooter.GetRemainTurn();
        Shot.Make();
        Assert.True(Host.StepUntil(() => !Game.Cycle.IsShotAwaited, 10), "No shot can be made.");
        Assert.True(Host.StepUntil(() => Game.Cycle.IsShotAwaited && Game.Cycle.IsGameCycle()), Game.Cycle.CurrentCycleName);
        Assert.InRange(Game.Shooter.GetRemainTurn(), balls - 1, balls);
    }
}
