namespace Zorpa;

/// <summary>Says below the board what a player should know now.</summary>
[Later("the balloon and its words")]
public class ItemSpeechBalloon : BaseUI
{
    /// <summary>Nothing can be shot any more.</summary>
    public void ShowEndMessage() { }

    /// <summary>The bubbles were shuffled.</summary>
    public void ShowShuffleMessage() { }
}
