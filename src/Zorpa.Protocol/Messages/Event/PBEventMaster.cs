using Zorpa;

namespace PB.Event;

public sealed partial class PBEventMaster : Message
{
    /// <summary>Negative once the event is over. Without an end it never is.</summary>
    public TimeSpan TimeLeft(DateTime now) => EndDate is null ? TimeSpan.MaxValue : EndDate.ToDateTime() - now;

    /// <summary>The address of the picture for a language, or the empty text.</summary>
    public string ImageUrl(string language) => EventImage.In(language)?.Img ?? "";
}
