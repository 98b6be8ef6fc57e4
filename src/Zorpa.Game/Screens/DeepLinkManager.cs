namespace Zorpa;

/// <summary>Opens the part of the town that a link names.</summary>
[Later("deep links")]
public static class DeepLinkManager
{
    public static void RunDeepLink(string link) { }
}
