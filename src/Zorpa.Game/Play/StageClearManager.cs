namespace Zorpa;

[Later("goals")]
public class StageClearManager : Component
{
    /// <summary>Counts towards the goals of that name.</summary>
    public void Notify(string key, int quantity) { }
}
