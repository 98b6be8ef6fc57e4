namespace Zorpa.Engine;

/// <summary>
/// Now and then a thing that has nothing to do plays some state of its animator: it blinks, or looks around. Waiting
/// for that costs next to nothing, and leaves no garbage when bubbles come and go.
/// </summary>
public sealed class Whims : Component
{
    private Animator? _animator;
    private double _next;

    /// <summary>The state in which it has nothing to do.</summary>
    [Authored] public string Rest { get; set; } = "";

    /// <summary>One of these is played; what stands here twice comes twice as often.</summary>
    [Authored] public List<string> States { get; set; } = [];

    /// <summary>Seconds until the next one.</summary>
    [Authored] public NumberRange Pause { get; set; } = new(8, 60);

    protected override void OnEnabled()
    {
        _animator = Object.Get<Animator>();
        PickNext();
    }

    protected override void OnUpdate()
    {
        if (Host.Clock.GameTime < _next) return;
        PickNext();
        if (_animator is { HasEnded: true, State: { } state } && (state == Rest || States.Contains(state)))
            _animator.Play(States[Host.Painter.Dice.Next(States.Count)]);
    }

    private void PickNext() => _next = Host.Clock.GameTime + Pause.Pick(Host.Painter.Dice);
}
