/*
 * Lifts the whole grid at once, using the overloads that take no cell list.
 */
namespace Zorpa;

/// <summary>Shows the whole board.</summary>
public sealed class GridEmphasisComponent : BoardTutorialComponent
{
    protected override void Raise() => Game.Grid.PullUpToTutorialEmphasis();

    protected override void Restore() => Game.Grid.RestoreTutorialEmphasis();
}
