using PB.Stage;

namespace Zorpa;

/// <summary>For whoever wants it harder: under the stars, against the best that others reached. Each try fills a gauge.</summary>
internal sealed class ChallengeStage : StageKind
{
    private static readonly Colour Night = Colour.Parse("#261A5B");
    private static readonly Colour Lilac = Colour.Parse("#DCC8FF");

    public override AdjustService.Events? BeginEvent => AdjustService.Events.EVENT_WORLD_CHALLENGE;

    public override string Background => "Solvane_IngameBg1";

    public override bool IsAtNight => true;

    public override Colour? CellColour => Night;

    public override Colour CloudColour => Lilac;

    public override bool ShowsRecord => true;

    public override string EntryPopup => "Home_P_ChallengeEntry";

    public override string BonusType => "extra";

    public override StageWays Ways => new() { Complete = "#ui_challenge_msg_complete" };

    public override void OnWon(PBGameEndRequest request, PBGameEndResponse reply)
    {
        StageManager.UpdateExtraStageInfo(reply);
        StageNews.Current.IsChallengeWon = true;
    }

    public override void OnLost(PBGameEndResponse reply) => StageManager.UpdateExtraStageInfo(reply);

    public override void GoHome() => GoHome(PrepareUIState.CHALLENGE);

    /// <summary>The list at home shows what was earned.</summary>
    public override void GoHomeAfterWin() => GoHome();
}
