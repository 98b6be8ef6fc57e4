namespace Zorpa;

/// <summary>Says with a title and a sentence what is new about the stages.</summary>
[Bundleable("Home_P_NewStageUpdate")]
public sealed partial class HomeNewStageAlert : BaseUI
{
    [Authored] private Text? _title;
    [Authored] private Text? _description;
    [Authored] private Area? _layoutGroup;

    /// <summary>Keys of both.</summary>
    public void SetData(string title, string description)
    {
        _title?.Value = Localizator.ToLocalString(title);
        _description?.Value = Localizator.ToLocalString(description);
        _layoutGroup?.Rebuild();
    }
}
