using PB.Event;

namespace Zorpa;

/// <summary>The ladder of stages that the player is climbing.</summary>
public static partial class GoStopInformation
{
    /// <summary>Null while the player is in none.</summary>
    public static PBGostopEventMaster? CurrentGoStopEvent { get => Current.Event; set => Current.Event = value; }

    /// <summary>The step that was begun last.</summary>
    public static PBGostopEvent? CurrentGoStopStage { get => Current.Step; set => Current.Step = value; }

    /// <summary>The step after that; null after the last.</summary>
    public static PBGostopEvent? GetNextStageData() => CurrentGoStopStage is { } step ? Steps.Step(step.Seq + 1) : null;

    /// <summary>How each event's climb ended, by its number.</summary>
    public static Dictionary<int, GoStopStageState> ClearState => Current.States;

    private static Ladder Current => Host.Current.Service<Ladder>();

    /// <summary>Its time ran out, maybe while the player was in one of its stages.</summary>
    internal static bool IsCurrentEventOver => CurrentGoStopEvent?.EventMaster?.TimeLeft(TimeManager.Now) < TimeSpan.Zero;

    /// <summary>A stage was lost or given up, and the climb with it.</summary>
    internal static void FailCurrent()
    {
        if (CurrentGoStopEvent?.EventMaster is { } master) ClearState[master.EventNo] = GoStopStageState.FAIL;
        UserAchievement.ClearAllGoStopUserContent();
    }

    private sealed class Ladder
    {
        public PBGostopEventMaster? Event { get; set; }
        public PBGostopEvent? Step { get; set; }
        public Dictionary<int, GoStopStageState> States { get; } = [];
    }
}
