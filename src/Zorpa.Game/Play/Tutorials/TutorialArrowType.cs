namespace Zorpa;

/// <summary>What the arrow of a step points at.</summary>
public enum TutorialArrowType
{
    None,
    NormalTouch_UI,
    NormalTouch_World,
    /// <summary>Nothing: the ring around what is to be held shows it.</summary>
    LongTouch,
    /// <summary>An interface element, by its place in the world.</summary>
    NormalTouch_UI_With_WorldPos,
}
