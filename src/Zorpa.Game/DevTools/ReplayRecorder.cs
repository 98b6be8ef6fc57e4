namespace Zorpa;

/// <summary>Writes down how a stage is played, so that it can be watched again.</summary>
[Later("recording")]
public static class ReplayRecorder
{
    /// <summary>Keeps what was recorded and ends the recording, if there is one.</summary>
    public static void RecordQuit() { }
}
