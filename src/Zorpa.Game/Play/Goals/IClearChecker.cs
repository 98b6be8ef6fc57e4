namespace Zorpa;

/// <summary>One goal of a stage.</summary>
public interface IClearChecker
{
    /// <summary>Where trails fly to.</summary>
    SceneObject Point { get; }

    /// <summary>The name under which bubbles and objects report.</summary>
    string ClearType { get; }

    int Goal { get; set; }
    int Current { get; }

    void Notify(string key, int quantity);
    void NotifyUI();
    bool IsCleared();
    void DoSpawnByMission();
}
