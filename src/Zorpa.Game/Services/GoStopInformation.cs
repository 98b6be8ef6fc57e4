using PB.Event;

namespace Zorpa;

/// <summary>The ladder of stages that the player is climbing.</summary>
[Later("its steps and its prize")]
public static class GoStopInformation
{
    /// <summary>Null while the player is in none.</summary>
    public static PBGostopEventMaster? CurrentGoStopEvent
    {
        get => Host.Current.Service<Ladder>().Event;
        set => Host.Current.Service<Ladder>().Event = value;
    }

    /// <summary>The step that was begun last.</summary>
    public static PBGostopEvent? CurrentGoStopStage
    {
        get => Host.Current.Service<Ladder>().Step;
        set => Host.Current.Service<Ladder>().Step = value;
    }

    /// <summary>The step after that; null after the last.</summary>
    public static PBGostopEvent? GetNextStageData() => null;

    private sealed class Ladder
    {
        public PBGostopEventMaster? Event { get; set; }
        public PBGostopEvent? Step { get; set; }
    }
}
