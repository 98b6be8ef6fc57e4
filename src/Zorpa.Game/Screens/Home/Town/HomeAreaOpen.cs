namespace Zorpa;

/// <summary>Lets the player skip how a part of the town opens.</summary>
[Bundleable("home_areaopen")]
public sealed class HomeAreaOpen : BaseUI
{
    [Authored] private Button _skipButton = null!;

    private Action? _callback;

    public void ShowPopup(Action? callback) => _callback = callback;

    public void OnClickSkip()
    {
        _callback?.Invoke();
        UIManager.Close(this);
    }

    protected override void OnInit() => _skipButton.Clicked += OnClickSkip;
}
