namespace Zorpa;

/// <summary>Only waits for a touch.</summary>
public sealed class HomeExpTemplateClickTutorialComponent : TutorialComponent;
