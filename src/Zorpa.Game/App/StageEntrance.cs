using PB.Auth;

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
        if (Server.IsLoginSuccess) EnterNext();
        else Server.Request<PBLoginResponse>(ServerAPI.LOGIN_BY_TOKEN, Prepare);
    }

    private void Prepare(PBLoginResponse reply)
    {
        (User.UID, User.Name) = (reply.Uid, reply.Name);
        Localizator.PreInit();
        Localizator.Init();
        Setting.Init();
        // Covers need its canvases.
        UIManager.GenerateManager();
        try
        {
            MasterData.Initialize();
        }
        catch (AggregateException broken)
        {
            Host.Log.Error(this, broken.Message);
        }
        HomeDataInitializer.LoadHomeInfo(() =>
        {
            if (Host.Service<Wish>().Stage is { } stage) Enter(stage);
            else EnterNext();
        });
    }

    /// <summary>Who has won all stages plays the last one again.</summary>
    private static void EnterNext() => Enter(Math.Min(AppDirector.Player!.NextMainStageNo, Config.CONFIG_MAX_STAGE_NUMBER));

    private static void Enter(int stage)
    {
        StageManager.SetStageInfo(stage);
        StageManager.RequestStageBalanceInfo(() => HomeEntryPopup.RequestStageStart(_ => ShowRefusal(stage)), _ => ShowRefusal(stage));
    }

    /// <summary>There is no place to go back to yet, only another try.</summary>
    private static void ShowRefusal(int stage) =>
        Dialogue.Show<BaseDialogue>(Dialogue.Table("dscription", "#warning_data_error"), () => Enter(stage), null);

    /// <summary>What the program was told to begin with.</summary>
    public sealed class Wish
    {
        /// <summary>Null for the player's next one.</summary>
        public int? Stage { get; set; }
    }
}
