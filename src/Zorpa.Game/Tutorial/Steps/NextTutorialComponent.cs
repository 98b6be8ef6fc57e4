namespace Zorpa;

/// <summary>A step that only goes on.</summary>
public sealed class NextTutorialComponent : TutorialComponent;
