namespace Zorpa;

/// <summary>Where downloaded resources lie and which variants of them are wanted.</summary>
public static class ResourceConfiguration
{
    private static Values Current => Host.Current.Service<Values>();

    /// <summary>Names of the wanted variants, best first. As long as nobody has chosen any, it is the game's language.</summary>
    public static List<string> variants { get => Current.Variants; set => Current.Variants = value; }

    /// <param name="folder">A name inside the game's own folder.</param>
    public static void SetStoragePath(string folder) => ResourceHelper.localStoragePath = folder;

    public static string GetStoragePath() => ResourceHelper.GetRoot();

    public static string GetPlatformName() => ResourceHelper.GetPlatformName();

    private sealed class Values
    {
        public List<string> Variants { get; set; } = [Host.Current.Language];
    }
}
