namespace Zorpa;

/// <summary>A hand that shows how a visitor is carried.</summary>
[Bundleable("Home_Hands")]
public sealed class HomeHands : BaseUI
{
    private const string DRAG_ANIM_NAME = "Drag";
    private const float DRAG_ANIM_TIME = 1.767f;

    [Authored] private SceneObject _handPoint = null!;
    [Authored] private Animator _handAnim = null!;

    private HomeCharacter? _character;

    public void StartMotion(HomeCharacter character)
    {
        _character = character;
        StartMotion();
    }

    /// <summary>Once more, for the same visitor.</summary>
    public void StartMotion()
    {
        if (_character.Exists()) _handPoint.Transform.Position = _character.Transform.Position with { Z = 0 };
        _handAnim.Play(DRAG_ANIM_NAME);
        CloseAfter(DRAG_ANIM_TIME);
    }

    /// <summary>The screen stays open.</summary>
    public void StopMotion() => StayOpen();
}
