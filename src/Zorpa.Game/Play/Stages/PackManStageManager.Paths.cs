namespace Zorpa;

// Everybody sees where the walkers go, and what they eat next.
public partial class PackManStageManager
{
    private readonly Dictionary<Bubble, PathView> _pathDict = [];

    /// <summary>The cells that a walker still has before it.</summary>
    public static List<Pos3> WayOf(Bubble eater) => WayFrom(eater.Pos3, eater);

    public override void ProcessPathView(Bubble eater, Pos3 next)
    {
        if (_pathDict.GetValueOrDefault(eater) is not { Pieces.Count: > 0 } view) return;
        view.FadeFirst();
        // The way begins where the walker goes, and leads on from there. Its end stays below whoever has arrived.
        if (WayFrom(next, eater).Count == 0) return;
        view.Remove();
        DrawEaterPath(eater, next, atOnce: true);
    }

    public void RedrawEaterPath()
    {
        foreach (var eater in Eaters)
        {
            _pathDict.GetValueOrDefault(eater)?.Remove();
            DrawEaterPath(eater, eater.Pos3, atOnce: true);
            Plan(eater);
        }
    }

    public void DrawEaterPath(Bubble eater, Pos3 start, bool atOnce)
    {
        if (Game.Grid.GetBubbleMovePath(eater) is not { } path) return;
        var view = _pathDict[eater] = new PathView(path, start);
        if (atOnce) view.Show();
        else view.Reveal();
    }

    /// <summary>For a tutorial, which speaks of them.</summary>
    public void PutUpLayerPath() => EachPiece(piece => piece.PullUpToHigherLayer());

    public void RestoreLayerPath() => EachPiece(piece => piece.RestoreHigherOrder());

    /// <summary>Who is dizzy eats nothing in the next turn.</summary>
    private static void Plan(PackmanBubble eater) =>
        eater.LookForwardTo(eater.Life < 2 && WayOf(eater) is [var next, ..] ? next : null);

    private static List<Pos3> WayFrom(Pos3 place, Bubble eater)
    {
        var path = Game.Grid.GetBubbleMovePath(eater) ?? [];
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
