using System.Collections;
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>A stage that asks for something, with the bar that shows it.</summary>
public abstract class GoalTest : BoardTest
{
    protected static StageClearManager Goals => Game.StageClear;

    protected static bool HasBalls { set => ((Balls)Game.Shooter).AreLeft = value; }

    /// <summary>The board lies ready, and every goal has its display.</summary>
    protected void Ask(string drawing, params (string Type, int Count)[] goals)
    {
        StageManager.BalanceInfo!.StageGoalList.AddRange(goals.Select(goal => new PBStageGoal { GoalType = goal.Type, GoalCount = goal.Count }));
        new SceneObject("Camera").Add<Camera>();
        UIManager.GenerateManager();
        UIManager.ShowUI<InGameTopBg>();
        Board(drawing);
        Game.Shooter = new SceneObject("Balls").Add<Balls>();
        Game.Cycle.AddActor(Game.StageClear);
        Play(Game.Cycle.Do(Announce));
    }

    /// <summary>Something that counts has popped.</summary>
    protected static void Report(string goal, int times = 1)
    {
        for (var i = 0; i < times; i++) Goals.UpdateMission(goal, MissionTrailColor.None, At(0, 0).Object, delay: 0.1f);
    }

    /// <summary>What the display of a goal says: its number, or "met".</summary>
    protected static string Shown(string goal)
    {
        var view = ((BaseClearChecker)Goals.GetChecker(goal)!).Object;
        return view.FindNamed("Check", withInactive: true) is { IsActive: true } ? "met" : view.Find<Text>()!.Value;
    }

    private static IEnumerator Announce()
    {
        foreach (var actor in Game.Cycle.GameActors)
        {
            if (actor == Game.StageClear) actor.OnReadyToStart();
            else Game.Cycle.EndCycle(actor);
        }
        Game.UI.Initialize();
        yield return null;
    }

    private sealed class Balls : Shooter
    {
        public bool AreLeft { get; set; } = true;

        public override bool IsTurnEnded() => !AreLeft;
    }
}
