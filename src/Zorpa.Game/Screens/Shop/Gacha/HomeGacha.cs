namespace Zorpa;

/// <summary>Where the player calls new visitors.</summary>
[Bundleable("Home_Gacha")]
[Later("the screen")]
public class HomeGacha : BaseUI
{
    /// <summary>While set, the end of a request leaves the server's cover where it is: more is about to come.</summary>
    public static bool OnGachaLoading
    {
        get => Current.IsLoading;
        set => Current.IsLoading = value;
    }

    /// <summary>Who came last.</summary>
    public static string LastBuyCharId { get => Current.LastCharacter; set => Current.LastCharacter = value; }

    private static Draws Current => Host.Current.Service<Draws>();

    /// <summary>The pages turn by themselves.</summary>
    public void StopScroll() { }

    public void ResumeScroll() { }

    private sealed class Draws
    {
        public bool IsLoading { get; set; }
        public string LastCharacter { get; set; } = "";
    }
}
