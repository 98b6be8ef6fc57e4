namespace Zorpa;

// Everybody sees where the walkers go, and what they eat next.
public partial class PackManStageManager
{
    private readonly Dictionary<Bubble, PathView> _pathDict = [];

    /// <summary>Where something will be eaten in the next turns.</summary>
    public static IEnumerable<Pos3> PlacesEatenWithin(int turns) =>
        Walkers.SelectMany(walker => WayFrom(walker.Pos3, walker).Take(turns));

    public override void ProcessPathView(Bubble walker, Pos3 next)
    {
        if (_pathDict.GetValueOrDefault(walker) is not { Pieces.Count: > 0 } view) return;
        view.FadeFirst();
        // The way begins where the walker goes, and leads on from there. Its end stays below whoever has arrived.
        if (WayFrom(next, walker).Count == 0) return;
        view.Remove();
        DrawEaterPath(walker, next, atOnce: true);
    }

    public void RedrawEaterPath()
    {
        foreach (var walker in Walkers)
        {
            _pathDict.GetValueOrDefault(walker)?.Remove();
            DrawEaterPath(walker, walker.Pos3, atOnce: true);
            Plan(walker);
        }
    }

    public void DrawEaterPath(Bubble walker, Pos3 start, bool atOnce)
    {
        if (Game.Grid.GetBubbleMovePath(walker) is not { } path) return;
        var view = _pathDict[walker] = new PathView(path, start);
        if (atOnce) view.Show();
        else view.Reveal();
    }

    /// <summary>For a tutorial, which speaks of them.</summary>
    public void PutUpLayerPath() => EachPiece(piece => piece.PullUpToHigherLayer());

    public void RestoreLayerPath() => EachPiece(piece => piece.RestoreHigherOrder());

    /// <summary>Who is dizzy eats nothing in the next turn.</summary>
    private static void Plan(PackmanBubble walker) =>
        walker.LookForwardTo(walker.Life < 2 && WayFrom(walker.Pos3, walker) is [var next, ..] ? next : null);

    /// <summary>The places that a walker still has before it; none from the end of its way, or beside it.</summary>
    private static List<Pos3> WayFrom(Pos3 place, Bubble walker)
    {
        var path = Game.Grid.GetBubbleMovePath(walker) ?? [];
        return path.IndexOf(place) is >= 0 and var at ? path[(at + 1)..] : [];
    }

    private void EachPiece(Action<BaseAnimatingSprite> action)
    {
        foreach (var view in _pathDict.Values)
        {
            foreach (var piece in view.Pieces) action(piece);
        }
    }
}
