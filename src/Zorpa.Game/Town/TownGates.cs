using System.Runtime.CompilerServices;

namespace Zorpa;

/// <summary>
/// What keeps the town from hearing fingers. Every scene begins with open gates, so nobody comes home to a town that
/// an interrupted story has left shut.
/// </summary>
internal sealed partial class TownGates
{
    private readonly HashSet<Hold> _holds = [];

    public static TownGates Current => Host.Current.Service<ByScene>().GetOrCreateValue(Host.Current.Scenes.Active);

    /// <summary>Shut while something takes the whole town's time, or a finger holds one of its visitors.</summary>
    public bool IsOpen =>
        _holds.Count == 0 && !IsShutByHand && !IsOnlyStageOpen && !HeldVisitor.Exists() && !HomeTutorialManager.IsBusy
        && !UIManager.IsTownShut();

    /// <summary>By whoever can't keep a hold of its own.</summary>
    public bool IsShutByHand { get; set; }

    /// <summary>On whom a finger rests.</summary>
    public HomeCharacter? HeldVisitor { get; set; }

    /// <summary>The player is asked to hold it, and can do so even where nothing else hears fingers.</summary>
    public HeldActor? Awaited { get; set; }

    public bool AreActorsEnabled { get; set; } = true;
    public bool IsDecoBuilding { get; set; }

    /// <summary>A tutorial has led the player to the next stage.</summary>
    public bool IsStageEnteredByTutorial { get; set; }

    /// <summary>The player has read what two visitors are saying.</summary>
    public bool IsLineSkipped { get; set; }

    /// <summary>Something happens at the player's coming home.</summary>
    public bool IsWelcoming { get; set; }

    /// <summary>The player's welcome has begun, or is over.</summary>
    public bool HasWelcomed { get; set; }

    /// <summary>All that the player can do is to begin a stage.</summary>
    public bool IsOnlyStageOpen { get; set; }

    /// <summary>What the place that opens right now is waiting for.</summary>
    public OpenSpotActor.CinematicState OpenSpotState { get; set; }

    /// <summary>A visitor tells of a mission, or thanks for it.</summary>
    public bool IsMissionBusy { get; set; }

    /// <summary>What a full heart has brought waits to be taken.</summary>
    public bool IsPresentOpen { get; set; }

    /// <summary>
    /// Shuts the town until what this returns is disposed, whatever others shut and open meanwhile. A screen that shuts it as
    /// long as it is open says so in its template.
    /// </summary>
    public IDisposable Shut()
    {
        var hold = new Hold(this);
        _holds.Add(hold);
        return hold;
    }

    private sealed class Hold(TownGates gates) : IDisposable
    {
        public void Dispose() => gates._holds.Remove(this);
    }

    private sealed class ByScene
    {
        private readonly ConditionalWeakTable<LoadedScene, TownGates> _gates = [];

        public TownGates GetOrCreateValue(LoadedScene scene) => _gates.GetOrCreateValue(scene);
    }
}
