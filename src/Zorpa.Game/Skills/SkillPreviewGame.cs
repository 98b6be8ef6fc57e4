namespace Zorpa;

/// <summary>A small stage that shows what a visitor can do.</summary>
[Later("the preview")]
public class SkillPreviewGame : Game
{
    /// <summary>Who shows its skill.</summary>
    public static string CharacterId => "";

    public void GoBack() { }
}
