namespace Zorpa;

/// <summary>Shows on which page the player is. Its object has a kit's dot for each page that there can be.</summary>
public sealed class PageDots : Component
{
    public void Show(int pages, int current)
    {
        for (var i = 0; i < Object.Children.Count; i++)
        {
            var dot = Object.Children[i];
            dot.IsActive = i < pages;
            dot.FindNamed("on", withInactive: true)!.IsActive = i == current;
        }
    }
}
