namespace Zorpa;

/// <summary>Leads from where the town will be straight into the next stage.</summary>
[Later("the town, which takes its place")]
public sealed class StageEntrance : Component
{
    protected override void OnStarted()
    {
        if (!Server.IsLoginSuccess) return;
        EventManager.UpdateUserContents();
        UserAchievement.CheckDumpData();
        // Who has won all stages plays the last one again.
        Enter(Host.Service<Wish>().Take() ?? Math.Min(AppDirector.Player!.NextMainStageNo, Config.CONFIG_MAX_STAGE_NUMBER));
    }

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

        /// <summary>It counts once.</summary>
        internal int? Take()
        {
            var stage = Stage;
            Stage = null;
            return stage;
        }
    }
}
