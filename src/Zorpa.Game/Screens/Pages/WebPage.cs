namespace Zorpa;

/// <summary>What a page says about itself.</summary>
public sealed class WebPage : Component
{
    /// <summary>For the frame around it.</summary>
    [Authored] public string Title { get; private set; } = "";
}
