namespace Zorpa.Engine;

/// <summary>Plays clips on the object and its children.</summary>
public sealed class Animator : Component
{
    [Authored] public ClipSet? Clips { get; set; }

    /// <summary>Starts a state at a share of its length. An unknown one, or an inactive object, is silently nothing.</summary>
    public void Play(string state, float at = 0) { }

    public bool Has(string state) => false;
}
