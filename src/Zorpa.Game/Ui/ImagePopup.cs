namespace Zorpa;

/// <summary>A message with a visitor who looks the way it is meant.</summary>
[Later("dialogues")]
public class ImagePopup : BaseDialogue;
