/*
 * A List of banners, as WUQNoticeService.getBanners hands them to its callback.
 */
namespace Zorpa.Sdk;

public sealed class NotificationBannerInfoList : List<NotificationBannerInfo>;
