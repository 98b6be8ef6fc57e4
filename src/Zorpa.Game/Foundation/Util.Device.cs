using System.Numerics;

namespace Zorpa;

public sealed partial class Util
{
    /// <summary>Devices that report their safe area wrongly.</summary>
    private static readonly Dictionary<string, Bounds> DeviceRects = new()
    {
        ["OPPO_CPH1831"] = new Bounds(Vector2.Zero, new Vector2(1080, 2166)),
        ["OPPO_CPH1833"] = new Bounds(Vector2.Zero, new Vector2(1080, 2166)),
    };

    /// <summary>The part of the screen free of notches and rounded corners, in pixels.</summary>
    public static Bounds GetSafeArea() =>
        OstrelService.DeviceInfo is { } device && DeviceRects.TryGetValue($"{device.Manufacturer}_{device.Model}", out var known)
            ? known
            : Host.Current.Display.SafeArea;

    /// <summary>A device on which the intro film must not be shown.</summary>
    public static bool IgnoreVideoDevice() => OstrelService.DeviceInfo is { Manufacturer: "samsung", Model: "SM-G532G" };

    public static void Quit() => ZORPANative.Instance?.NativeQuit();

    /// <summary>Nothing is asked of players of a build that is in no store.</summary>
    public static void RequestStoreReview()
    {
        if (BuildSetting.Read("StorePage") is not "" and var page)
            Dialogue.Show<BaseDialogue>(Dialogue.Message("#ui_appreview_msg"), () => Host.Current.Web.Show(page));
    }
}
