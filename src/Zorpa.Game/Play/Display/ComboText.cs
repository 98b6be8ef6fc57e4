namespace Zorpa;

/// <summary>Counts the pops that follow one another, in large letters over the board, and praises.</summary>
public sealed class ComboText : BaseAnimatingSprite
{
    [Authored] private Text _text = null!;

    public string ComboCount
    {
        get => _text.Value;
        set
        {
            _text.Value = value;
            if (Game.Cycle is TutorialCoinGameManager) return;
            Active();
            PlayAnimation("Combo");
        }
    }

    /// <summary>The board lies higher on taller screens.</summary>
    protected override void OnStarted() => Transform.LocalPosition += System.Numerics.Vector3.UnitY * IngameCamera.GetCameraPos();

    /// <summary>Good, Great or Wow.</summary>
    public void Praise(string word)
    {
        Active();
        PlayAnimation(word);
    }
}
