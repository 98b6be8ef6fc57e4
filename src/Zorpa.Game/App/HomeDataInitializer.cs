using System.Collections;
using PB.Friend;
using PB.Home;

namespace Zorpa;

/// <summary>Fetches what the game must know of its player between signing in and the town, one thing after the other.</summary>
public static partial class HomeDataInitializer
{
    /// <summary>The player hasn't played anything yet.</summary>
    public static bool IsTutorialIntro => StageManager.GetNextMainStageNo() == 1;

    public static bool IsSecondTutorialIntro => StageManager.GetNextMainStageNo() == 2;

    /// <summary>Calls back when there is a player. Nobody can play without all of this, so every failure leads to the title.</summary>
    public static void LoadHomeInfo(Action? callback) => Util.Run(Load(callback));

    /// <summary>With everything downloaded, the rest is read and the town opens.</summary>
    public static void ToHomeScene() => Util.Run(GoHome());

    /// <summary>Guests have no rank, and nobody who waits for one.</summary>
    public static void UpdatePlayerRank(Action? endCallback)
    {
        if (!OstrelManager.IsSocialAccounts) return;
        Server.Request<PBGetUserRankInfoResponse>(ServerAPI.GET_RANK, reply =>
        {
            AppDirector.Player?.Social.RankInfo = reply;
            endCallback?.Invoke();
        }, _ => endCallback?.Invoke(), $"uid={User.UID}");
    }

    private static IEnumerator Load(Action? callback)
    {
        using var cover = LoadingManager.HoldServerConnectEffect();
        AppDirector.IsBillingBusy = false;
        AppDirector.LoadLoadingMasterData(null);
        foreach (var ask in (Action<Action, Action>[])[EventManager.Check, ReportItems, ReportLessons, FetchHomeInfo])
        {
            var step = new Question(ask);
            yield return step.Answer;
            if (step.IsAgreed) continue;
            Dialogue.ShowAboveCovers<ImagePopup>(Dialogue.BadNews(PBExtension.UnknownError), AppDirector.GotoLogin, AppDirector.GotoLogin);
            yield break;
        }
        callback?.Invoke();
    }

    /// <summary>What was used in stages whose end the server never heard of.</summary>
    private static void ReportItems(Action done, Action failed) => CountStorage.RequestItemUse(done);

    private static void ReportLessons(Action done, Action failed) => LearnedLessons.SendAgain(done);

    private static void FetchHomeInfo(Action done, Action failed) => Server.Request<PBHomeResponse>(ServerAPI.HOME_INFO, reply =>
    {
        try
        {
            TakeOver(reply);
        }
        catch
        {
            failed();
            throw;
        }
        done();
    }, _ => failed());

    private static IEnumerator GoHome()
    {
        yield return Util.Run(SoundManager.MakeSoundMap(isDownloadPass: false));
        AppDirector.LoadMasterDataForce(null);
        // Nobody waits for these: the list of friends shows them when they are there.
        if (OstrelManager.IsSocialAccounts && OstrelManager.SocialType != Sdk.AuthProvider.AuthProviderFACEBOOK)
            Server.RequestQuietly<PBGetRecommendFriendListResponse>(ServerAPI.GET_RECOMMENDED_FRIEND_LIST, Recommend);
        Host.Current.Service<StageWish>().Follow(otherwise: static () =>
        {
            if (IsSecondTutorialIntro) SceneManager.LoadSecondIntroScene();
            else SceneManager.LoadHomeScene(LoadingManager.LoadingFlag.DEFAULT);
        });
    }

    private static void Recommend(PBGetRecommendFriendListResponse reply)
    {
        var friends = AppDirector.Player?.Social.RecommendedInviteFriends;
        friends?.Clear();
        friends?.AddRange(reply.RecommendList);
    }
}
