using PB.Content;
using PB.Enum;

namespace Zorpa;

/// <summary>Knows which stage is played or comes next, and speaks with the server about it.</summary>
public static partial class StageManager
{
    /// <summary>Main stages in an episode.</summary>
    public const int StageGroupCount = PBStageMaster.StagesPerEpisode;

    private static PlayedStage Current => Host.Current.Service<PlayedStage>();

    /// <summary>What the current stage does in its own way.</summary>
    public static StageKind Kind => StageKind.Of(GetStageType());

    /// <summary>A challenge, beside the main stages.</summary>
    public static bool IsChallengeMode => GetStageType() == PBStageType.Extra;

    public static bool IsClearedAllNormalStage => AppDirector.Player is { } player && player.MaxStageNo >= Config.CONFIG_MAX_STAGE_NUMBER;

    /// <summary>A stage of an event names it, and in a go-stop series its step, too.</summary>
    public static void SetStageInfo(int stageNo, PBStageType type = PBStageType.Main, int eventNo = 0, int seq = 0) =>
        (Current.No, Current.Type, Current.EventNo, Current.Seq) = (stageNo, type, eventNo, seq);

    public static int GetStageNum() => Current.No;

    public static PBStageType GetStageType() => Current.Type;

    /// <summary>0 outside of events.</summary>
    public static int GetStageEventNo() => Current.EventNo;

    /// <summary>The step of a go-stop series; 0 elsewhere.</summary>
    public static int GetAchievementSeq() => Current.Seq;

    /// <summary>The stage as addresses name it: MAIN/12.</summary>
    public static string GetStageApi() => $"{GetStageType().ToPath()}/{GetStageNum()}";

    /// <summary>The stage that was won last; 0 when none was since the title, or since a stage began.</summary>
    public static int GetPreviousStageNum() => Current.PreviousNo;

    public static PBStageType GetPreviousStageType() => Current.PreviousType;

    public static void ResetPreviousStageInfo() => (Current.PreviousNo, Current.PreviousType) = (0, PBStageType.Main);

    /// <summary>The main stage that the player reaches next.</summary>
    public static int GetNextMainStageNo() => AppDirector.Player?.NextMainStageNo ?? 0;

    public static int GetEpisodeNo() => AppDirector.Player?.CurrentEpisodeNo ?? 0;

    /// <summary>After a win, the next stage of a go-stop series becomes the current one. Others know their next stage already.</summary>
    public static void SetNextType() => Kind.ChooseNext();

    /// <summary>The next stage of a go-stop series begins.</summary>
    public static void SetNextStageTypeEventDataOnInGameStart() => Kind.BeginNext();
}
