namespace Zorpa;

/// <summary>To the garden, where a present waits every day.</summary>
[Bundleable("Home_BtnAttend")]
[Later("the way there")]
public sealed class HomeAttendButton : BaseSideButton
{
    protected override TimeSpan Span => default;

    protected override int EventNo => 0;

    protected override string GetIconName => "";

    protected override void Open() { }
}
