namespace Zorpa;

/// <summary>Says with a title and a sentence what is new about the stages.</summary>
[Bundleable("Home_P_NewStageUpdate")]
public sealed class HomeNewStageAlert : BaseUI
{
    /// <summary>Keys of both.</summary>
    public void SetData(string title, string description) { }
}
