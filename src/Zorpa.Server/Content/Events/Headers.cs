using Google.Protobuf.WellKnownTypes;
using PB.Event;

namespace Zorpa.Backend;

/// <summary>What every event begins with.</summary>
internal static class Headers
{
    /// <param name="end">The first day without it.</param>
    public static PBEventMaster Between(int eventNo, DateOnly first, DateOnly end) => new()
    {
        EventNo = eventNo,
        StartDate = Timestamp.FromDateTimeOffset(GameDay.Start(first)),
        EndDate = Timestamp.FromDateTimeOffset(GameDay.Start(end)),
    };

    /// <summary>Its words and its picture at the side of the town: the game has them by one name.</summary>
    public static PBEventMaster Called(this PBEventMaster header, string name, string picture)
    {
        (header.Title, header.Desc, header.HomeIconName) = ($"#event_{name}_title", $"#event_{name}_desc", $"event_{name}");
        header.EventImage.Add(Languages.Pictures(picture));
        return header;
    }
}
