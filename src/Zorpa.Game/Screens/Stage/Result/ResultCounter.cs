using System.Collections;

namespace Zorpa;

/// <summary>A number that climbs to what was earned. There is nothing to see of it, or of what lies behind it, before it is 1.</summary>
public sealed class ResultCounter : Component
{
    private const float CoinUpDelay = 0.33f;
    private const float CoinUpTime = 0.3f;

    /// <summary>Steps between two ticks.</summary>
    private const int TickRest = 3;

    [Authored] private Text _text = null!;
    [Authored] private SceneObject? _background;

    /// <summary>Plays "Done" when all has been counted.</summary>
    [Authored] private Animator _arrival = null!;

    [Authored] private string _sound = "";

    public void Clear()
    {
        _text.Value = "0";
        _text.Object.IsActive = false;
        Object.IsActive = false;
    }

    /// <summary>Runs outside, because it begins while nothing of this can be seen.</summary>
    public void CountTo(int target)
    {
        // It has its place from the beginning, so that nothing moves when the number appears.
        Object.IsActive = target >= 1;
        Util.Run(Count(target));
    }

    private IEnumerator Count(int target)
    {
        yield return Util.WaitForSeconds(CoinUpDelay);
        var step = 0;
        for (var t = 0f; t < 1; t += Host.Clock.Delta / CoinUpTime)
        {
            Show((int)(target * t));
            if (step++ % TickRest == 0 && target >= 1) SoundManager.PlaySfx(_sound);
            yield return null;
        }
        Show(target);
        _arrival.Play("Done");
    }

    private void Show(int value)
    {
        if (value < 1) return;
        _background?.IsActive = true;
        _text.Object.IsActive = true;
        _text.Value = value.ToStaticString();
    }
}
