using PB.Event;

namespace Zorpa;

/// <summary>The round picture of a running event. Its header tells what it looks like, and until when it stays.</summary>
public abstract class EventSideButton<T> : BaseSideButton where T : class, IHomeEvent
{
    protected T Event { get; private set; } = null!;

    protected override TimeSpan Span => Event.EventMaster?.TimeLeft(TimeManager.Now) ?? default;

    protected override int EventNo => Event.EventMaster?.EventNo ?? 0;

    protected override string GetIconName => Event.EventMaster?.HomeIconName ?? "";

    public void SetData(T data)
    {
        Event = data;
        Invalidate(data.HomeIconType);
    }
}
