using PB.Common;
using PB.Event;

namespace Zorpa;

/// <summary>To the palace with the limited rewards.</summary>
[Bundleable("Home_BtnLimitedReward")]
public sealed class LimitedRewardEventButton : EventSideButton<PBLimitRewardEventMaster>
{
    protected override void Open() => ShowLimitedRewardPopup(Event);

    /// <summary>Asks how the player stands there, and opens.</summary>
    /// <param name="opened">Gets null when that failed, of which the player has heard.</param>
    public static void ShowLimitedRewardPopup(PBLimitRewardEventMaster master, Action<HomeLimitedReward?>? opened = null)
    {
        EventManager.RequestUserLimitedRewardData(master.EventMaster.EventNo, Show, Fail);

        void Show()
        {
            var screen = UIManager.ShowUIByName<HomeLimitedReward>(master.PrefabName is { Length: > 0 } name ? name : "Home_LimitedRewardEvent");
            screen?.SetData(master);
            opened?.Invoke(screen);
        }

        void Fail(long code)
        {
            // The town's welcome would close the message.
            opened?.Invoke(null);
            HomeButtons.TellFailure(new PBFailResponse { ErrorCode = (int)code }.ToErrorMessage());
        }
    }
}
