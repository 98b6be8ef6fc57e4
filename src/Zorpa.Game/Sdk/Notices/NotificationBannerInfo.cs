/*
 * Adds to a notice what a banner needs: the screen it belongs to, texts with their colours, and
 * two buttons. The fields are independent: setting a button doesn't change the banner type, nor
 * the other way round, so whoever fills in a banner sets both. Colours and buttons come in through
 * Copies.Of, while their getters hand out the held objects, which can then be changed in place.
 */
namespace Zorpa.Sdk;

/// <summary>A notice that belongs to one screen.</summary>
public sealed class NotificationBannerInfo : NotificationInfo
{
    private string _viewId = "";
    /// <summary>
    /// Opaque white, against the opaque black of the texts, so a banner without colours of its own
    /// stays readable.
    /// </summary>
    private RGBA_8888 _backgroundColor = new(255, 255, 255, 255);
    private string _titleText = "";
    private RGBA_8888 _titleColor = new(0, 0, 0, 255);
    private string _descriptionText = "";
    private RGBA_8888 _descriptionColor = new(0, 0, 0, 255);
    private NotificationBannerType _bannerType;
    /// <summary>
    /// Both buttons exist from the start, with empty texts, so their getters give an object even
    /// when the type is NotificationBannerNoButtonType. Ask the type, not for null.
    /// </summary>
    private NotificationBannerButtonInfo _buttonInfo1 = new();
    private NotificationBannerButtonInfo _buttonInfo2 = new();

    public NotificationBannerInfo() { }

    /// <summary>
    /// The base's parameterless constructor runs first, so the notice's own fields depend on
    /// CopyData here too.
    /// </summary>
    public NotificationBannerInfo(NotificationBannerInfo other) => CopyData(other);

    public string getViewId() => _viewId;
    public void setViewId(string viewId) => _viewId = viewId;
    public RGBA_8888 getBackgroundColor() => _backgroundColor;
    public void setBackgroundColor(RGBA_8888 backgroundColor) => _backgroundColor = Copies.Of(backgroundColor);
    public string getTitleText() => _titleText;
    public void setTitleText(string titleText) => _titleText = titleText;
    public RGBA_8888 getTitleColor() => _titleColor;
    public void setTitleColor(RGBA_8888 titleColor) => _titleColor = Copies.Of(titleColor);
    public string getDescriptionText() => _descriptionText;
    public void setDescriptionText(string descriptionText) => _descriptionText = descriptionText;
    public RGBA_8888 getDescriptionColor() => _descriptionColor;
    public void setDescriptionColor(RGBA_8888 descriptionColor) => _descriptionColor = Copies.Of(descriptionColor);
    public NotificationBannerType getBannerType() => _bannerType;
    public void setBannerType(NotificationBannerType bannerType) => _bannerType = bannerType;
    public NotificationBannerButtonInfo getButtonInfo1() => _buttonInfo1;
    public void setButtonInfo1(NotificationBannerButtonInfo buttonInfo1) => _buttonInfo1 = Copies.Of(buttonInfo1);
    public NotificationBannerButtonInfo getButtonInfo2() => _buttonInfo2;
    public void setButtonInfo2(NotificationBannerButtonInfo buttonInfo2) => _buttonInfo2 = Copies.Of(buttonInfo2);

    public enum NotificationBannerType { NotificationBannerNoButtonType, NotificationBannerOneButtonType, NotificationBannerTwoButtonType }
}
