using System.Collections;

namespace Zorpa.Engine;

/// <summary>
/// Now and then a thing that has nothing to do plays some state of its animator: it blinks, or looks around. While it
/// waits for that it costs nothing, however many of its kind there are.
/// </summary>
public sealed class Whims : Component
{
    /// <summary>The state in which it has nothing to do.</summary>
    [Authored] public string Rest { get; set; } = "";

    /// <summary>One of these is played; what stands here twice comes twice as often.</summary>
    [Authored] public List<string> States { get; set; } = [];

    /// <summary>Seconds until the next one.</summary>
    [Authored] public NumberRange Pause { get; set; } = new(8, 60);

    protected override void OnEnabled()
    {
        if (Object.Get<Animator>() is { } animator) Run(NowAndThen(animator));
    }

    private IEnumerator NowAndThen(Animator animator)
    {
        var dice = Host.Painter.Dice;
        while (true)
        {
            yield return Wait.Seconds(Pause.Pick(dice));
            if (animator.HasEnded && (animator.State == Rest || States.Contains(animator.State!))) animator.Play(States[dice.Next(States.Count)]);
        }
    }
}
