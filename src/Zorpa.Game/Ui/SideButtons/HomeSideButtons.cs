namespace Zorpa;

/// <summary>The column of event pictures at the side of the town.</summary>
[Bundleable("Home_SideButtons")]
[Later("order and places")]
public partial class HomeSideButtons : BaseUI
{
    public void AttachSideButton(BaseSideButton button) => button.IsShow = true;

    public void DetachSideButton(BaseSideButton button) => button.IsShow = false;

    public void SetActive(bool isActive) => Object.IsActive = isActive;
}
