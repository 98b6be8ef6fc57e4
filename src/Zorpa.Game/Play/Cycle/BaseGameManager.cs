using System.Collections;

namespace Zorpa;

/// <summary>
/// Runs a stage phase by phase: each is told to every actor in order, and ends when all have reported that they are done
/// and nothing asks it to wait.
/// </summary>
public partial class BaseGameManager : Component
{
    private readonly List<IActor> _actors = [];
    private readonly List<IActor> _waitingActors = [];
    private readonly List<object> _waitingObjects = [];
    private readonly List<Func<IEnumerator>> _skipCycleList = [];
    private readonly Dictionary<string, Func<IEnumerator>> _cycleDictionary = [];
    private Func<IEnumerator>? _currentCycle;

    public CYCLE_STATE CycleState { get; protected set; }

    public IReadOnlyList<IActor> GameActors => _actors;

    public string CurrentCycleName => _currentCycle?.Method.Name ?? "";

    public bool IsCycleEnd() => CycleState == CYCLE_STATE.END_CYCLE;

    public bool IsGameCycleEnd() => CycleState == CYCLE_STATE.END_GAME;

    public void AddActor(IActor actor) => _actors.Add(actor);

    /// <summary>Phases are known by the name of their operation.</summary>
    public void AddCycle(Func<IEnumerator> phase) => _cycleDictionary[phase.Method.Name] = phase;

    public Func<IEnumerator> FindCycle(string name) => _cycleDictionary[name];

    public Routine? StartCycle() => Util.Run(DoGameCycle());

    public virtual IEnumerator DoGameCycle()
    {
        yield return null;
    }

    /// <summary>Runs one phase of the game to its end.</summary>
    public IEnumerator Do(Func<IEnumerator> phase)
    {
        _waitingActors.Clear();
        _waitingActors.AddRange(_actors);
        CycleState = CYCLE_STATE.IN_CYCLE;
        if (_skipCycleList.Contains(phase)) yield break;

        _currentCycle = phase;
        Game.Witness?.OnMoment();
        yield return phase();
        // Looked at when all have had their turn in a step, so nothing that ends in it costs the player another one.
        while (IsWaiting() || !IsGameCycle()) yield return Wait.EndOfStep;
        // What asks for a wait from here on holds the next phase, not this one.
        while (CycleState == CYCLE_STATE.IN_CYCLE) yield return Wait.EndOfStep;
    }

    /// <summary>An actor has done its share of the running phase.</summary>
    public void EndCycle(IActor actor)
    {
        _waitingActors.Remove(actor);
        if (_waitingActors.Count == 0) GoNext();
    }

    /// <summary>Ends the running phase without waiting for the actors.</summary>
    public void GoNext()
    {
        if (CycleState != CYCLE_STATE.END_GAME) CycleState = CYCLE_STATE.END_CYCLE;
    }

    public void QuitGameCycle() => CycleState = CYCLE_STATE.END_GAME;

    /// <summary>No phase ends while something waits.</summary>
    public void RegistWaitingObject(object thing)
    {
        if (!_waitingObjects.Contains(thing)) _waitingObjects.Add(thing);
    }

    public void ReleaseWaitingObject(object thing) => _waitingObjects.Remove(thing);

    /// <summary>No phase ends for so many seconds, unless the scene is left before. Then the action follows.</summary>
    public void HoldPhase(object thing, float seconds, Action? then = null) => Util.Run(Hold(thing, seconds), then);

    public bool IsWaiting() => _waitingObjects.Count > 0;

    /// <summary>That phase is left out until it is released.</summary>
    public void RegistSkipCycle(string name) => _skipCycleList.Add(FindCycle(name));

    /// <summary>Who waits for a shot meanwhile goes on at once.</summary>
    public void ReleaseSkipCycle(string name)
    {
        _skipCycleList.Remove(FindCycle(name));
        if (CurrentCycleName == "WaitForFire") GoNext();
    }

    private IEnumerator Hold(object thing, float seconds)
    {
        RegistWaitingObject(thing);
        try
        {
            yield return Util.WaitForSeconds(seconds);
        }
        finally
        {
            ReleaseWaitingObject(thing);
        }
    }
}
