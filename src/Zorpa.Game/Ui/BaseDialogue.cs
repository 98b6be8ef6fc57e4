namespace Zorpa;

/// <summary>A plain message.</summary>
[Later("dialogues")]
public class BaseDialogue : BaseUI;
