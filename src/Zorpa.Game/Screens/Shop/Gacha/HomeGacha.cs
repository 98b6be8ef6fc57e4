namespace Zorpa;

/// <summary>Where the player calls new visitors.</summary>
[Bundleable("Home_Gacha")]
[Later("the screen")]
public class HomeGacha : BaseUI
{
    /// <summary>Who came last.</summary>
    public static string LastBuyCharId { get => Current.LastCharacter; set => Current.LastCharacter = value; }

    private static Draws Current => Host.Current.Service<Draws>();

    /// <summary>The pages turn by themselves.</summary>
    public void StopScroll() { }

    public void ResumeScroll() { }

    private sealed class Draws
    {
        public string LastCharacter { get; set; } = "";
    }
}
