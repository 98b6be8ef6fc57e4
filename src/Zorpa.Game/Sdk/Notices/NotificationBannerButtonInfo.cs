/*
 * Holds a button's text, the colour of that text and an address; NotificationBannerInfo keeps two
 * of these.
 */
namespace Zorpa.Sdk;

/// <summary>A button on a banner.</summary>
public sealed class NotificationBannerButtonInfo : Record<NotificationBannerButtonInfo>
{
    private string _buttonText = "";
    private string _buttonUrl = "";
    /// <summary>
    /// Opaque black. It is written out because an empty RGBA_8888 has an alpha of 0.
    /// </summary>
    private RGBA_8888 _buttonTextColor = new(0, 0, 0, 255);

    public NotificationBannerButtonInfo() { }

    public NotificationBannerButtonInfo(NotificationBannerButtonInfo other) => CopyData(other);

    public string getButtonText() => _buttonText;
    public void setButtonText(string buttonText) => _buttonText = buttonText;
    public string getButtonUrl() => _buttonUrl;
    public void setButtonUrl(string buttonUrl) => _buttonUrl = buttonUrl;
    /// <summary>
    /// Gives the held colour, whose parts can be set, so changing it recolours the button.
    /// </summary>
    public RGBA_8888 getButtonTextColor() => _buttonTextColor;
    public void setButtonTextColor(RGBA_8888 buttonTextColor) => _buttonTextColor = Copies.Of(buttonTextColor);
}
