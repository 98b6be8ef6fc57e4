namespace Zorpa;

/// <summary>Nobody watches, so pops are neither counted nor praised.</summary>
public class AutoPopManager : PopManager
{
    protected override void UpdateComboCount() { }

    protected override void UpdateCombo(BubblePopInfo info) { }

    protected override void PlayPopFeedback() { }
}
