using static Zorpa.Cell.BubbleMoveType;

namespace Zorpa;

/// <summary>The way that somebody walks over the board: one drawn piece for each cell from where it begins.</summary>
public sealed class PathView
{
    public const float StepTime = 0.06f;

    private const float FadeTime = 0.3f;
    private const string Straight = "Ingame_CellEaterPath";
    private const string Near = "Ingame_CellEaterPath_Cross_Near";
    private const string Far = "Ingame_CellEaterPath_Cross_Far";
    private const string End = "Ingame_CellEaterPath_End";

    /// <summary>
    /// How the piece of a turn lies, by the direction in which the way comes and the one in which it goes on. An empty place
    /// is a way back, which isn't drawn.
    /// </summary>
    private static readonly int?[,] Turns =
    {
        { 0, 120, 0, null, 60, -120 },
        { -60, 60, -180, 60, null, 120 },
        { -180, 0, 120, -120, 120, null },
        { null, -120, 60, 0, -60, -180 },
        { -120, null, -60, 120, 60, 0 },
        { 60, -60, null, 0, -180, 120 },
    };

    private readonly List<BaseAnimatingSprite> _pieces = [];

    /// <summary>Nothing is seen before it is revealed. There is nothing to draw from the last place of a way, or beside it.</summary>
    public PathView(IReadOnlyList<Pos3> path, Pos3 start)
    {
        var first = 0;
        while (first < path.Count && path[first] != start) first++;
        if (first >= path.Count - 1) return;

        var before = NONE;
        for (var i = first; i < path.Count - 1; i++)
        {
            var direction = Cell.GetMoveDirection(path[i + 1], path[i]);
            // A jump leaves no track.
            if (direction != WARP) AddStep(path[i], i == first, before, direction);
            before = direction == WARP ? NONE : direction;
        }
        Add(End, path[^1], (before - DOWN) * 60 - 180);
    }

    /// <summary>Those that are still to be walked, in the order of the way.</summary>
    public IReadOnlyList<BaseAnimatingSprite> Pieces => _pieces;

    public void Show()
    {
        // Active would turn them back.
        foreach (var piece in _pieces) piece.Object.IsActive = true;
    }

    /// <summary>Piece by piece. Gives back how many seconds that takes.</summary>
    public float Reveal()
    {
        for (var i = 0; i < _pieces.Count; i++)
        {
            var piece = _pieces[i];
            Util.DelayedAction(() =>
            {
                // Whoever is quick may have walked over it already.
                if (!_pieces.Contains(piece)) return;
                piece.Object.IsActive = true;
                piece.PlayAnimation("Appear");
            }, (i + 1) * StepTime);
        }
        return _pieces.Count * StepTime;
    }

    /// <summary>The first piece has been walked over.</summary>
    public void FadeFirst()
    {
        if (_pieces is not [var piece, ..]) return;
        _pieces.RemoveAt(0);
        piece.PlayAnimation("Disappear");
        Util.DelayedAction(piece.Object.Destroy, FadeTime);
    }

    public void Remove()
    {
        foreach (var piece in _pieces) piece.Object.Destroy();
        _pieces.Clear();
    }

    private void AddStep(Pos3 place, bool isFirst, Cell.BubbleMoveType before, Cell.BubbleMoveType direction)
    {
        if (isFirst) Add(End, place, (direction - DOWN) * 60);
        else if (PieceOf(before, direction) is { } piece) Add(piece, place, before == NONE ? 0 : Turns[before - DOWN, direction - DOWN] ?? 0);
    }

    private static string? PieceOf(Cell.BubbleMoveType before, Cell.BubbleMoveType direction) => ((direction - before + 6) % 6) switch
    {
        0 => Straight,
        1 or 5 => Far,
        2 or 4 => Near,
        _ => null,
    };

    private void Add(string name, Pos3 place, int degrees)
    {
        var piece = QuentaResources.InGameView<BaseAnimatingSprite>(name)!;
        piece.Object.SetParent(Game.Grid.Object, keepWorld: false);
        piece.Transform.LocalPosition = place.ToVector3();
        piece.Transform.LocalEulerAngles = new(0, 0, degrees);
        piece.Deactive();
        _pieces.Add(piece);
    }
}
