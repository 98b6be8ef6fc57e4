/*
 * Holds one component for each state and runs them in an endless loop. BaseFsm sets CurrentState
 * before the loop starts; a state that ends by itself clears it, and the next round then chooses
 * among the patterns by their Desire. States that wait forever leave only through ChangeState or
 * StopFsm.
 */
using System.Collections;

namespace Zorpa;

/// <summary>What a visitor does all day: something of its own choice, until it is asked for something else.</summary>
public sealed class MainFsm : BaseFsm
{
    private BaseFsmComponent[] _fsmComponents = [];
    private BaseFsmComponent? _currentComponent;

    /// <summary>The visitor mustn't be sent away now.</summary>
    public bool CurrentFixedPosition() => _currentComponent is { FixedPosition: true };

    public BaseFsmComponent? GetFsmComponent(string state) => Array.Find(_fsmComponents, component => component.State == state);

    protected override void OnInit()
    {
        _fsmComponents =
        [
            new IdleFsmComponent(),
            new MoveToRandomPointFsmComponent(),
            new MoveToOppositeFsmComponent(),
            new TouchInteractionFsmComponent(),
            new MoveInteractionFsmComponent(),
            new CongratulateFsmComponent(),
            new DecoInteractionFsmComponent(),
            new CharacterInteractionFsmComponent(),
            new StoryInteractionFsmComponent(),
            new CloseDecoFsmComponent(),
            new DragFsmComponent(),
        ];
        foreach (var component in _fsmComponents) component.Initialize(Character);
    }

    protected override IEnumerable<IEnumerator> Fsm()
    {
        while (true)
        {
            _currentComponent = GetFsmComponent(CurrentState) ?? ChoiceFsmComponent();
            CurrentState = _currentComponent.State;
            foreach (var component in _fsmComponents)
            {
                if (component == _currentComponent) component.OnFsmStartThis();
                else component.OnFsmStartOther();
            }
            var steps = _currentComponent.DoFsm();
            // DoFsm is an iterator, so none of its steps has run yet: this call comes before the
            // first of them.
            Character.OnStartFsmState();
            yield return steps;
            CurrentState = "";
        }
    }

    /// <summary>The longer it hasn't done something, the likelier it does.</summary>
    private BasePatternFsmComponent ChoiceFsmComponent()
    {
        var patterns = _fsmComponents.OfType<BasePatternFsmComponent>().ToList();
        // With desires of 100 and 150, a number below 100 picks the first and 100 to 249 the
        // second. A pattern that has just run has 0 and can't be picked; if all have 0, the last
        // one is taken.
        var chance = Host.Random.Next(patterns.Sum(pattern => pattern.Desire));
        return patterns.Find(pattern => (chance -= pattern.Desire) < 0) ?? patterns[^1];
    }
}
