namespace Zorpa;

// No balls are left: the player may go on, when there is still something to shoot at.
public partial class GameUIManager
{
    /// <summary>Seconds in which the player sees how the last shot ended.</summary>
    private const float OfferTime = 1.5f;

    public override void OnWaitForContinue()
    {
        if (Game.Stage.EnableShootableCells() && MasterData.GetContinueItem() is not null)
            Util.DelayedAction(() => new ContinueOffer(Continue, Lose).Ask(), OfferTime);
        else
            Lose();
    }

    public void Continue(int balls)
    {
        Game.Tell(ChoiceType.Continue, balls.ToString());
        Game.Shooter.IsContinue = true;
        Game.Shooter.AddBallCount(balls);
        Game.Stage.AddBallCount(balls);
        Game.Cycle.GoPlay();
        EndMyCycle();
    }

    protected void Lose()
    {
        ShowLoss();
        Game.Cycle.GoLose();
        EndMyCycle();
    }
}
