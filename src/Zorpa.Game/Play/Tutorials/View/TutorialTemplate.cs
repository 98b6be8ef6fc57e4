using System.Numerics;

namespace Zorpa;

/// <summary>What a step shows above the darkness, such as a copy of the button that the player is to press.</summary>
public class TutorialTemplate : Component
{
    [Authored] private SceneObject? _arrowHolder;
    [Authored] private SceneObject? _handHolder;

    /// <summary>Hears when it is touched.</summary>
    public TutorialView? TutorialView { get; set; }

    public Vector3 GetArrowPosition() => _arrowHolder?.Transform.Position ?? default;

    public Vector3 GetHandPosition() => _handHolder?.Transform.Position ?? default;

    public virtual void OnClick() => TutorialView?.OnProcessTutorialExternal();

    protected override void OnCreated()
    {
        foreach (var button in Object.FindAll<Button>(withInactive: true)) button.Clicked += OnClick;
    }
}
