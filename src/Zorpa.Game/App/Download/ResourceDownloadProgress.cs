namespace Zorpa;

/// <summary>How much of what is new has arrived.</summary>
[Bundleable("Home_ResourceDownload")]
public sealed partial class ResourceDownloadProgress : BaseUI
{
    [Authored] private Slider? _slider;
    [Authored] private Text? _title;
    [Authored] private SceneObject? _tutorialTitle;

    /// <summary>From 0 to 1.</summary>
    public float Value { set => _slider?.Value = value; }

    public string Title { set => _title?.Value = value; }

    public void ShowTutorialTitle() => _tutorialTitle?.IsActive = true;

    public void HideTutorialTitle() => _tutorialTitle?.IsActive = false;
}
