namespace Zorpa;

/// <summary>Pops of a preview are only seen: nothing counts them.</summary>
public class SkillPreviewPopManager : PopManager
{
    public override void OnReady() => EndMyCycle();

    public override void OnEndTurn() => EndMyCycle();

    public override void AddScore(List<Bubble> bubbles) { }

    protected override void AddResults(IReadOnlyCollection<Bubble> bubbles) { }

    protected override void UpdateComboCount() { }

    protected override void UpdateRainbowCount(IEnumerable<Bubble> bubbles) { }
}
