namespace Zorpa;

/// <summary>The pictures of events, one below the other at both sides of the town.</summary>
[Bundleable("Home_SideButtons")]
public partial class HomeSideButtons : BaseUI
{
    [Authored] private SceneObject _leftPoint = null!;
    [Authored] private SceneObject _rightPoint = null!;

    /// <summary>Below those that hang there.</summary>
    public void AttachSideButton(BaseSideButton button)
    {
        button.Object.SetParent(button.ButtonPoint == SideButtonPoint.Left ? _leftPoint : _rightPoint, keepWorld: false);
        button.Object.SiblingIndex = int.MaxValue;
        button.Show();
    }

    public void DetachSideButton(BaseSideButton button) => button.Close();

    public void SetActive(bool isActive)
    {
        foreach (var side in new[] { _leftPoint, _rightPoint })
        {
            if (isActive) side.IsActive = true;
            else UIManager.FadeAway(side);
        }
    }
}
