namespace Zorpa;

internal static class BubblesOfType
{
    /// <summary>Where bubbles of a kind lie now.</summary>
    public static List<Pos3> PlacesOf(BubbleType type) => [.. Game.Grid.GetBubbleByType(type).OfType<Bubble>().Select(bubble => bubble.Pos3)];
}
