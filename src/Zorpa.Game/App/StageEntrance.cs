using System.Collections;
using PB.Auth;
using Zorpa.Sdk;

namespace Zorpa;

/// <summary>
/// Leads straight into a stage: from the title after signing in, and from where the town will be. Without a server it
/// leads nowhere.
/// </summary>
[Later("title and town, which take its place")]
public sealed class StageEntrance : Component
{
    protected override void OnStarted()
    {
        if (Host.Settings.Server is null) return;
        if (Server.IsLoginSuccess && !SceneManager.IsOstrelScene) EnterNext();
        else SignIn();
    }

    private void SignIn()
    {
        // The language first, then the texts in it, because signing in can fail.
        Setting.Init();
        Localizator.PreInit();
        Localizator.Init();
        SceneManager.CompleteScenePrepare();
        UIManager.OnLoadIntro();
        UIManager.UpdateCamera();
        Server.Cookie = "";
        OstrelManager.InitConfiguration();
        OstrelManager.InitOstrel(Authorize);
    }

    /// <summary>Whoever isn't signed in is a guest.</summary>
    private void Authorize()
    {
        if (OstrelManager.AccessToken == "") OstrelManager.GuestLogin(LogIn, OnNoAnswer);
        else OstrelManager.RefreshLogin(LogIn, code =>
        {
            if (code == (int)ApiError.NetworkError) OnNoAnswer();
            else OstrelManager.SignInToProvider(LogIn, OnNoAnswer);
        });

        static void OnNoAnswer() => AskAgain(PBExtension.ConnectFail, AppDirector.GotoLogin);
    }

    private void LogIn() =>
        Server.Request<PBLoginResponse>(ServerAPI.LOGIN_BY_TOKEN, Prepare, _ => AskAgain(PBExtension.UnknownError, AppDirector.GotoLogin));

    private void Prepare(PBLoginResponse reply)
    {
        (User.UID, User.Name) = (reply.Uid, reply.Name);
        try
        {
            MasterData.Initialize();
        }
        catch (AggregateException broken)
        {
            Host.Log.Error(this, broken.Message);
        }
        HomeDataInitializer.LoadHomeInfo(() => Run(EnterFirst()));
    }

    private IEnumerator EnterFirst()
    {
        // The program begins with the sounds of its first minutes; a stage has music of its own.
        yield return Run(SoundManager.MakeSoundMap(isDownloadPass: false));
        if (Host.Service<Wish>().Stage is { } stage) Enter(stage);
        else EnterNext();
    }

    /// <summary>Who has won all stages plays the last one again.</summary>
    private static void EnterNext() => Enter(Math.Min(AppDirector.Player!.NextMainStageNo, Config.CONFIG_MAX_STAGE_NUMBER));

    private static void Enter(int stage)
    {
        StageManager.SetStageInfo(stage);
        StageManager.RequestStageBalanceInfo(
            () => HomeEntryPopup.RequestStageStart(refusal => AskAgain(HomeEntryPopup.Explain(refusal), () => Enter(stage))),
            _ => AskAgain(PBExtension.UnknownError, () => Enter(stage)));
    }

    /// <summary>There is no place to go back to yet, only another try. Of a lost connection the player hears elsewhere.</summary>
    private static void AskAgain(string message, Action tryAgain) =>
        Dialogue.ShowAboveCovers<ImagePopup>(Dialogue.BadNews(message), tryAgain, tryAgain);

    /// <summary>What the program was told to begin with.</summary>
    public sealed class Wish
    {
        /// <summary>Null for the player's next one.</summary>
        public int? Stage { get; set; }
    }
}
