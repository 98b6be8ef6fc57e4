/*
 * Records how a game ended before calling the base method, because PostGameEnd, which that leads
 * to, may write the stage's report and drop the counts at once.
 */
using System.Text;

namespace Zorpa;

/// <summary>Plays test stages with what was learned, and counts how they end.</summary>
public sealed class NeuronPlayingGameManager : NeuronLearningGameManager
{
    protected override bool GoesRound => false;

    public override void GameWin()
    {
        AutoStatistic.WinCount++;
        AutoStatistic.AddResult(((AutoShooter)Game.Shooter).GetUseBallCount());
        base.GameWin();
    }

    public override void GameLose()
    {
        AutoStatistic.LoseCount++;
        base.GameLose();
    }

    protected override Agent CreateAgent() => new PlayingAgent(Results);

    protected override void EndStage()
    {
        // Study doesn't come here, as ChooseParts gives it the learning manager, so the second
        // case is Statistic.
        var (name, text) = AutoGame.AutoGameMode == AutoGame.AutoMode.Clear
            ? ("clear.txt", AutoStatistic.ToClearResult())
            : ("statistic.txt", AutoStatistic.ToStatisticResult());
        Results.Write(name, Encoding.UTF8.GetBytes(text));
    }
}
