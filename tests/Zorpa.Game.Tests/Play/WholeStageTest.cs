using PB.Stage;

namespace Zorpa.Tests;

/// <summary>A stage as players have it, with scene, screens and server, for somebody who has signed in.</summary>
public abstract class WholeStageTest : RealServerTest
{
    protected WholeStageTest()
    {
        Localizator.PreInit();
        SignIn();
    }

    /// <summary>The stage begins to load, as the server describes it or with changes.</summary>
    protected static void Choose(Action<PBGetStageBalanceResponse>? change = null)
    {
        StageManager.SetStageInfo(Stage);
        StageManager.RequestStageBalanceInfo(() =>
        {
            change?.Invoke(StageManager.BalanceInfo!);
            HomeEntryPopup.RequestStageStart(_ => Assert.Fail("The stage is refused."));
        });
    }
}
