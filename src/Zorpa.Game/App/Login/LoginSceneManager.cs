/*
 * Signs in with a typed id and chooses the scene that follows. Creation sets up language, sound
 * and server, and the fields are filled from the preferences once the sound is ready. A press of
 * the button sends the login request; success runs through the ban check and the loading of the
 * home data to the next scene, while failure brings the button back.
 */
using PB.Auth;
using static Zorpa.ServerAPI;

namespace Zorpa;

/// <summary>Lets developers in as anybody, without the platform. Only a server that was started for developers plays along.</summary>
public sealed class LoginSceneManager : Component
{
    private const string LastId = "UUID", LastPhase = "Server_Phase";

    [Authored] private DropDown _serverPhase = null!;
    [Authored] private InputField _id = null!;
    [Authored] private Button _loginButton = null!;

    public void OnEndEditID() => Host.Preferences.Set(LastId, _id.Value);

    public void OnClickLoginButton()
    {
        // An empty id sends nothing and leaves the button as it was.
        if (_id.Value == "") return;
        // Hidden while the request is under way, so it can't be pressed twice. AskAgain shows it
        // again after a failure.
        _loginButton.Object.IsActive = false;
        SoundManager.PlayButtonGlobalDefault();
        // Two entries may share a phase, as 0 and 1 do; they differ later, in the choice of the
        // scene. An entry outside the list keeps the current phase.
        Phase = _serverPhase.Value switch
        {
            0 or 1 => ServerPhase.ALPHA,
            2 or 3 => ServerPhase.BETA,
            4 => ServerPhase.DEVELOPER1,
            5 => ServerPhase.DEVELOPER2,
            6 => ServerPhase.DEVELOPER3,
            7 => ServerPhase.RC,
            _ => Phase,
        };
        User.Become(_id.Value);
        Server.Request<PBLoginResponse>(LOGIN, OnLoginSuccess, _ => AskAgain(), $"uid={User.UID}");
    }

    public void OnLoginSuccess(PBLoginResponse reply)
    {
        User.LogIn(reply);
        StringCryptor.SetPacketKey(reply.EncKey, reply.EncIv);
        // Kept only after a login that worked, whereas the id is kept as soon as its editing ends.
        Host.Preferences.Set(LastPhase, _serverPhase.Value);
        BanCheck.Run(GoToResourceDownloadScene);
    }

    public void GoToResourceDownloadScene() => HomeDataInitializer.LoadHomeInfo(() =>
    {
        // The order matters: the intro goes before everything else, then the local mode, and only
        // then does the entry count. Entry 0 leads to the download, but 1, of the same phase, goes
        // straight home.
        if (HomeDataInitializer.IsTutorialIntro) SceneManager.LoadIntroScene();
        else if (ResourceDownloaderEditorModeSetting.editorLocalMode) HomeDataInitializer.ToHomeScene();
        else if (_serverPhase.Value is 0 or 2 or 7) SceneManager.LoadResourceDownloadScene();
        else
        {
            // The others offer nothing to download.
            ResourceDownloader.Instance.Clear();
            AssetBundleLoader.Instance.Initialize();
            HomeDataInitializer.ToHomeScene();
        }
    });

    protected override void OnCreated()
    {
        // The language first, then the texts in it.
        Setting.Init();
        SoundManager.OnBgm();
        Localizator.PreInit();
        AppDirector.Begin();
        Server.ResetAgent();
        // Requests don't follow it, so nobody is asked.
        _serverPhase.Object.IsActive = false;
        _id.Ended += OnEndEditID;
        _loginButton.Clicked += OnClickLoginButton;
    }

    protected override void OnStarted()
    {
        SceneManager.CompleteScenePrepare();
        // The rest waits in Begin until the sound is ready, because it starts with music.
        Util.Run(SoundManager.Init(Begin));
    }

    private void Begin()
    {
        SoundManager.PlayBgm(SoundManager.BGM_HOME);
        _id.Value = Host.Preferences.Text(LastId);
        _serverPhase.Value = Host.Preferences.Number(LastPhase);
        AppDirector.CheckOstrelAuth(null);
        UIManager.OnLoadIntro();
        UIManager.UpdateCamera();
        AssetBundleLoader.Init();
    }

    private void AskAgain()
    {
        _loginButton.Object.IsActive = true;
        Dialogue.Show<BaseDialogue>(Dialogue.Notice("#ui_login_confirm_fail"));
    }
}
