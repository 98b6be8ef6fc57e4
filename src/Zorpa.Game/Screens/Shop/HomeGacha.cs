namespace Zorpa;

/// <summary>Where the player calls new visitors.</summary>
[Bundleable("Home_Gacha")]
[Later("the screen")]
public class HomeGacha : BaseUI
{
    /// <summary>While set, the end of a request leaves the server's cover where it is: more is about to come.</summary>
    public static bool OnGachaLoading
    {
        get => Host.Current.Service<Waiting>().IsOn;
        set => Host.Current.Service<Waiting>().IsOn = value;
    }

    private sealed class Waiting
    {
        public bool IsOn { get; set; }
    }
}
