namespace Zorpa;

/// <summary>Counts the pops that follow one another, in large letters over the board, and praises.</summary>
public sealed class ComboText : BaseAnimatingSprite
{
    /// <summary>Seconds in which it is gone when the player wants to see the board.</summary>
    private const float Haste = 0.1f;

    [Authored] private Text _text = null!;

    public string ComboCount
    {
        get => _text.Value;
        set
        {
            _text.Value = value;
            if (Game.Cycle is TutorialCoinGameManager) return;
            Show(IsCounting ? "Count" : "Combo");
        }
    }

    /// <summary>The number is still up, and only changes.</summary>
    private bool IsCounting => _animator is { State: "Combo" or "Count", Progress: < 1 };

    /// <summary>The board lies higher on taller screens.</summary>
    protected override void OnStarted() => Transform.LocalPosition += System.Numerics.Vector3.UnitY * IngameCamera.GetCameraPos();

    /// <summary>Good, Great or Wow.</summary>
    public void Praise(string word) => Show(word);

    /// <summary>A finger that aims sends it off.</summary>
    protected override void OnUpdate()
    {
        if (_animator is not { Speed: 1, Progress: < 1 } || Host.Touches.Held.Count == 0 || !Game.Cycle.IsShotAwaited) return;
        _animator.Speed = Math.Max(GetCurrentAnimationRemainTime() / Haste, 1);
    }

    private void Show(string state)
    {
        Active();
        _animator?.Speed = 1;
        PlayAnimation(state);
    }
}
