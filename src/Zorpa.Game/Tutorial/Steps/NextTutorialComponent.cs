namespace Zorpa;

/// <summary>Only goes on.</summary>
public sealed class NextTutorialComponent : TutorialComponent;
