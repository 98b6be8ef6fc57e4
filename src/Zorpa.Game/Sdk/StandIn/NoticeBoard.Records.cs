/*
 * Translates the server's notices, banners and buttons into the records that the game reads. Fetch
 * and GetBanners pass ToInfo to Select, and the type of the element picks the overload; the one
 * for banners calls the one for buttons.
 */
using PB.Platform;

namespace Zorpa.Sdk;

/// <summary>The server's words as the platform's records.</summary>
internal sealed partial class NoticeBoard
{
    private static NotificationInfo ToInfo(PBNotice notice)
    {
        var info = new NotificationInfo();
        info.setNoticeId(notice.NoticeId);
        // Type and status are carried over by number, so the enums on both sides must number their
        // values alike.
        info.setType((NotificationInfo.Type)notice.Type);
        info.setTypeString($"{notice.Type}");
        info.setStatus((NotificationInfo.Status)notice.Status);
        info.setTitle(notice.Title);
        info.setContent(notice.Content);
        info.setLink(notice.Link);
        return info;
    }

    private static NotificationBannerInfo ToInfo(PBNoticeBanner banner)
    {
        var info = new NotificationBannerInfo();
        info.setNoticeId(banner.NoticeId);
        info.setType(NotificationInfo.Type.TypeBanner);
        info.setViewId(banner.ViewId);
        info.setTitleText(banner.Title);
        info.setDescriptionText(banner.Description);
        // The number of buttons is the banner's type, 2 at most: with three buttons the type is 2
        // and the third is left out.
        info.setBannerType((NotificationBannerInfo.NotificationBannerType)Math.Min(banner.Buttons.Count, 2));
        if (banner.Buttons.Count > 0) info.setButtonInfo1(ToInfo(banner.Buttons[0]));
        if (banner.Buttons.Count > 1) info.setButtonInfo2(ToInfo(banner.Buttons[1]));
        return info;
    }

    private static NotificationBannerButtonInfo ToInfo(PBNoticeButton button)
    {
        var info = new NotificationBannerButtonInfo();
        info.setButtonText(button.Text);
        info.setButtonUrl(button.Url);
        return info;
    }
}
