namespace Zorpa;

/// <summary>The plate beside the shooter: the balls that are left, the next one, and the button that swaps it in.</summary>
[Bundleable("Ingame_BubbleArea")]
public class InGameBubbleArea : BaseUI
{
    [Authored] private Button _changeButton = null!;

    public void OnClickChange()
    {
        SoundManager.PlayButtonGlobalDefault();
        Game.Shooter.OnMouseDown();
    }

    protected override void OnInit() => _changeButton.Clicked += OnClickChange;
}
