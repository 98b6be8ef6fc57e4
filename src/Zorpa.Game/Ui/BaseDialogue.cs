namespace Zorpa;

/// <summary>A plain message.</summary>
[Later("dialogues")]
public class BaseDialogue : Component
{
    /// <summary>The cancel button, and the back key.</summary>
    public virtual void OnClickCancel() => Object.IsActive = false;
}
