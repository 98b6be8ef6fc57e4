using PB.Enum;
using PB.Event;
using static PB.Enum.PBPopupLinkType;

namespace Zorpa.Backend;

/// <summary>What the list of events shows: each one that runs, with a way there.</summary>
internal static class Announcements
{
    /// <summary>An announcement bears the number of its event, and so much more.</summary>
    private const int FirstNo = 100_000_000;

    /// <summary>Names by which the game's own places are linked.</summary>
    private const string Attend = "LoginEvent", Play = "ReadyPopup";

    /// <param name="hasChallenges">The player has got that far. The oven bakes only for the stages before.</param>
    public static IEnumerable<PBPopupEventMaster> For(Player player, bool hasChallenges)
    {
        PBPopupEventMaster?[] all =
        [
            Of(hasChallenges ? null : player.Running(Oven.All)?.EventMaster, LinkIngame, Play),
            Of(player.Running(OldOak.All)?.EventMaster, LinkEventNo),
            Of(player.Running(WinterPalace.All)?.EventMaster, LinkEventNo),
            Of(player.Running(StampCards.All)?.EventMaster, LinkEventNo),
            WithPresent(player, Of(player.Running(JewelBoxes.All)?.EventMaster, LinkEventNo)),
            Of(player.Running(Achievements.All)?.EventMaster, LinkEventNo),
            Of(hasChallenges ? player.Running(Challenges.All) : null, LinkIngame, Play, PBHomeIconType.HomeIconTime),
            Of(player.Running(Attendance.All)?.EventMaster, LinkIngame, Attend),
        ];
        return all.OfType<PBPopupEventMaster>();
    }

    /// <summary>What whoever opens the announcement may take along.</summary>
    public static PBEventRewardItem? PresentOf(Player player, int announcementNo) =>
        FirstNo + player.Running(JewelBoxes.All)?.EventMaster.EventNo == announcementNo
            ? new PBEventRewardItem { ItemId = "coin", ItemCount = 100 }
            : null;

    /// <param name="icon">
    /// At the side of the town. Most events bring a picture of their own, the oven has its place on the button of the stage, and the garden
    /// opens by itself.
    /// </param>
    private static PBPopupEventMaster? Of(
        PBEventMaster? header, PBPopupLinkType way, string place = "", PBHomeIconType icon = PBHomeIconType.HomeIconNone)
    {
        if (header is null) return null;
        var name = header.HomeIconName["event_".Length..];
        return new PBPopupEventMaster
        {
            EventMaster = new PBEventMaster(header) { EventNo = FirstNo + header.EventNo },
            PopupType = PBPopupType.PopupNormal,
            BannerType = PBBannerType.BannerSmallLarge,
            HomeIconType = icon,
            LinkType = way,
            PopupEventContent =
            {
                Languages.All.Select(language => new PBPopupEventContent
                {
                    Lang = language,
                    Title = header.Title,
                    SmallImg = $"eventbanner/{name}",
                    LargeImg = $"eventpicture/{name}",
                    Link = way == LinkEventNo ? $"{header.EventNo}" : place,
                }),
            },
        };
    }

    private static PBPopupEventMaster? WithPresent(Player player, PBPopupEventMaster? announcement)
    {
        if (announcement?.EventMaster.EventNo is { } number && !player.HasTaken(number)) announcement.EventRewardItem.Add(PresentOf(player, number));
        return announcement;
    }
}
