namespace Zorpa.Bench;

/// <summary>Changes the text of its object in every step, as a counter does that runs up.</summary>
public sealed class Counter : Component
{
    private int _count;

    protected override void OnUpdate() => Object.Get<Text>()!.Value = $"{++_count:N0}";
}
