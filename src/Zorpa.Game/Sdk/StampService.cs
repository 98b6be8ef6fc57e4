namespace Zorpa;

/// <summary>Opens what lies in the messenger, such as its stickers.</summary>
public static class StampService
{
    /// <summary>
    /// Computers haven't got the messenger, so players are shown where to get it. While that is nowhere, a browser may still know
    /// the link.
    /// </summary>
    public static void Open(string url) =>
        Host.Current.Web.Show(AppDirector.VESSAMarketAppLinkAndroid is not "" and var store ? store : url);
}
