namespace Zorpa;

// What happens at the moments of a bubble's life. Behind each stand the arguments that its components get.
public sealed partial class BubbleMaterial
{
    /// <summary>It comes out of its pool.</summary>
    [Authored] public List<ComponentInfo> Active = [];

    [Authored] public List<ComponentInfo> GameStart = [];

    /// <summary>The player's turn begins.</summary>
    [Authored] public List<ComponentInfo> Ready = [];

    /// <summary>It was shot and has landed.</summary>
    [Authored] public List<ComponentInfo> Arrive = [];

    /// <summary>Another one comes to lie on it: that bubble, the cell.</summary>
    [Authored] public List<ComponentInfo> Attached = [];

    /// <summary>A shot has landed beside it.</summary>
    [Authored] public List<ComponentInfo> NeighborAttached = [];

    /// <summary>
    /// Something popped beside it: the delay, that bubble, the pop's type, all that popped, all that lies around them.
    /// </summary>
    [Authored] public List<ComponentInfo> AroundPopped = [];

    /// <summary>It pops: the delay. Nothing but this list takes its life.</summary>
    [Authored] public List<ComponentInfo> Pop = [];

    /// <summary>All pops of this round are over.</summary>
    [Authored] public List<ComponentInfo> PostPop = [];

    [Authored] public List<ComponentInfo> ReadyToNextTurn = [];

    [Authored] public List<ComponentInfo> EndTurn = [];

    /// <summary>The player touched it, but it takes no shot.</summary>
    [Authored] public List<ComponentInfo> ShootBlocked = [];

    /// <summary>A hammer hits it: the delay.</summary>
    [Authored] public List<ComponentInfo> HammerUsed = [];

    /// <summary>A big hammer hits it: the delay.</summary>
    [Authored] public List<ComponentInfo> BigHammerUsed = [];
}
