namespace Zorpa;

/// <summary>The balls that are left.</summary>
[Later("the count")]
public class InGameBubbleCount : BaseUI
{
    public void PlayEffect(int count) { }
}
