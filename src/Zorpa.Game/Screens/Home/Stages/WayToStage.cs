using System.Collections;
using PB.Common;
using PB.Enum;

namespace Zorpa;

/// <summary>Leads from the town to the popup before a stage, under one cover from the first question to the last.</summary>
internal static class WayToStage
{
    /// <summary>For buttons: before it opens, the player hears of what has changed meanwhile.</summary>
    public static void Take() => Util.Run(TakeWithNews());

    /// <param name="opened">Does more with the popup, which the player sees afterwards.</param>
    public static void Open(Action<HomeEntryPopup>? opened = null) => Util.Run(OpenPopup(ChooseNextStage, opened));

    /// <summary>To a stage of an event, in place of the next main one.</summary>
    public static void Open(PBStageType type, int stageNo, int eventNo = 0, int seq = 0, Action<HomeEntryPopup>? opened = null) =>
        Util.Run(OpenPopup(() => StageManager.SetStageInfo(stageNo, type, eventNo, seq), opened));

    private static IEnumerator TakeWithNews()
    {
        using var cover = LoadingManager.HoldServerConnectEffect();
        var wasOvenOn = EventManager.IsOnGavriOven;
        var news = new Question(EventManager.Check);
        yield return news.Answer;
        if (!news.IsAgreed) HomeButtons.TellFailure();
        else if (wasOvenOn && !EventManager.IsOnGavriOven) HomeButtons.TellEnd("#ui_event_wenri_end2");
        else
        {
            var notices = new Question(HomeButtons.CheckNotices);
            yield return notices.Answer;
            if (notices.IsAgreed) yield return OpenPopup(ChooseNextStage, null);
        }
    }

    /// <summary>Who has new main stages hears again of the challenges after them.</summary>
    private static void ChooseNextStage()
    {
        HomeChallengeIntro.IsKnown = false;
        StageManager.SetStageInfo(StageManager.GetNextMainStageNo());
    }

    private static IEnumerator OpenPopup(Action choose, Action<HomeEntryPopup>? opened)
    {
        using var cover = LoadingManager.HoldServerConnectEffect();
        choose();

        var balance = new Question<long>(StageManager.RequestStageBalanceInfo);
        yield return balance.Answer;
        if (!balance.IsAgreed)
        {
            HomeButtons.TellFailure(new PBFailResponse { ErrorCode = (int)balance.Reason }.ToErrorMessage());
            yield break;
        }
        var prices = new Question((done, _) => HomeBaseEntryPopup.UpdateOutGameProductDataInfo(done));
        yield return prices.Answer;
        if (UIManager.IsActivated<HomeEntryPopup>()) yield break;
        // Whoever closes the popup comes back to what is open now.
        UIManager.PushState();
        if (UIManager.ShowUIByName<HomeEntryPopup>(StageManager.Kind.EntryPopup) is { } popup) opened?.Invoke(popup);
    }
}
