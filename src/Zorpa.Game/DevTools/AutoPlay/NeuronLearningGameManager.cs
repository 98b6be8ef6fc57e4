using System.Collections;

namespace Zorpa;

/// <summary>Plays test stages to learn from them: a game after the other, each in a new scene.</summary>
public class NeuronLearningGameManager : MainGameManager
{
    private const string EndMessage = "#ui_autoplay_end";

    private Agent _agent = null!;

    protected static AutoGame AutoGame => (AutoGame)Game.Instance;

    /// <summary>The shot that it would make now.</summary>
    public Cell.PopInfo GetBestInfoByAgent() => _agent.FindTargetCell();

    /// <summary>Nothing is explained or taken along.</summary>
    public override void RegistActors()
    {
        foreach (var actor in (BaseActor[])[Game.Grid, Game.Stage, Game.StageClear, Game.UI, Game.Pops, Game.Shooter, Game.Character]) AddActor(actor);
    }

    /// <summary>Nobody buys more balls.</summary>
    public override IEnumerator DoContinueCycle()
    {
        if (IsContinue()) GoLose();
        yield break;
    }

    public override IEnumerator ReadyToGameStart()
    {
        _agent = CreateAgent();
        return base.ReadyToGameStart();
    }

    public override IEnumerator GameStart()
    {
        _agent.Init();
        return base.GameStart();
    }

    public override IEnumerator Ready()
    {
        _agent.Ready();
        return base.Ready();
    }

    public override IEnumerator WaitForFire()
    {
        _agent.Run();
        return base.WaitForFire();
    }

    public override IEnumerator EndTurn()
    {
        _agent.EndTurn();
        return base.EndTurn();
    }

    public override void GameWin() => PostGameEnd();

    public override void GameLose() => PostGameEnd();

    /// <summary>The next game begins, or the next stage; after the last one the run is over.</summary>
    public void PostGameEnd()
    {
        _agent.EndGame();
        if (++AutoStatistic.RepeatCount >= AutoGame.RepeatNum)
        {
            EndStage();
            AutoStatistic.EndTestSession();
            AutoGame.GoToNextTestStage();
            if (AutoGame.IsLastStudyStage() && !GoesRound)
            {
                Dialogue.Show<BaseDialogue>(Dialogue.Message(EndMessage));
                return;
            }
        }
        Host.Scenes.Load(Scene.INGAME_AUTO_SCENE);
    }

    /// <summary>The first stage follows the last one.</summary>
    protected virtual bool GoesRound => AutoGame.IsInfinityStudy;

    /// <summary>What is learned about the current stage.</summary>
    protected static Folder Results => new(AutoGame.GetFilePath());

    protected virtual Agent CreateAgent() => new LearningAgent(Results);

    /// <summary>All games of a stage were played.</summary>
    protected virtual void EndStage() { }

    /// <summary>Without music.</summary>
    protected override void OnCreated() { }
}
