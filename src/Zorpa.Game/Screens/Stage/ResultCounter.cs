using System.Collections;

namespace Zorpa;

/// <summary>A number that climbs to what was earned. There is nothing to see of it, or of what lies behind it, before it is 1.</summary>
public sealed class ResultCounter : Component
{
    private const float CoinUpDelay = 0.33f;
    private const float CoinUpTime = 0.3f;

    [Authored] private Text _text = null!;
    [Authored] private SceneObject? _background;
    [Authored] private string _sound = "";

    public void Clear()
    {
        _text.Value = "0";
        Object.IsActive = false;
    }

    /// <summary>Runs outside, because it begins while this can't be seen.</summary>
    public void CountTo(int target) => Util.Run(Count(target));

    private IEnumerator Count(int target)
    {
        yield return Util.WaitForSeconds(CoinUpDelay);
        for (var t = 0f; t < 1; t += Host.Clock.Delta / CoinUpTime)
        {
            Show((int)(target * t));
            yield return null;
        }
        Show(target);
    }

    private void Show(int value)
    {
        if (value < 1) return;
        if (_background.Exists()) _background.IsActive = true;
        Object.IsActive = true;
        _text.Value = value.ToStaticString();
        if (_sound != "") SoundManager.PlaySfx(_sound);
    }
}
