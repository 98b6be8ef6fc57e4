namespace Zorpa;

/// <summary>Where downloaded resources lie and which variants of them are wanted.</summary>
[Later("the strategy of a download")]
public static class ResourceConfiguration
{
    private static Values Current => Host.Current.Service<Values>();

    /// <summary>Names of the wanted variants, best first: the game's language.</summary>
    public static List<string> variants { get => Current.Variants; set => Current.Variants = value; }

    public static string GetStoragePath() => ResourceHelper.GetRoot();

    public static string GetPlatformName() => ResourceHelper.GetPlatformName();

    private sealed class Values
    {
        public List<string> Variants { get; set; } = [];
    }
}
