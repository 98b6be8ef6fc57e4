namespace Zorpa;

/// <summary>A small stage that shows what a visitor can do.</summary>
[Later("the preview")]
public class SkillPreviewGame : Game
{
    public void GoBack() { }
}
