namespace Zorpa;

/// <summary>A lamp below a bubble. Pops light it, and when its whole line is on, it counts and goes out again.</summary>
public class BingoCell : BaseOnCellObject
{
    /// <summary>The axes along which lines run.</summary>
    public static readonly Pos3Direction[] Axes = [Pos3Direction.X, Pos3Direction.Y, Pos3Direction.Z];

    private const string Goal = "Bingo";

    /// <summary>Its life while it is on, so that whoever shows it again knows how it looked.</summary>
    private const int Lit = 2;

    private const float RefusalTime = 0.5f;

    // The rule is shown before the first shot: lamps go on one after the other, then all of them flare up.
    private const float LessonTime = 2.6f;
    private const float LessonMiddle = 1.5f;
    private const float LessonStep = 0.2f;

    private List<Drawable> _renderers = [];

    /// <summary>A line through it is complete.</summary>
    private bool _isCollect;

    public bool IsActive => Life == Lit;

    public Pos3 Pos3 => ParentCells[0].Pos3;

    public override void Init()
    {
        base.Init();
        PlayAnimation("Pop", 1);
        _renderers = [.. FindPictures()];
    }

    public override void ReOpenInGame() => PlayAnimation(Bubble.BubbleAnimation.Default(Life));

    /// <summary>The line in the middle of the board shows what a bingo is.</summary>
    public override void OnGameStart()
    {
        if (Pos3.x != 0) return;
        Pretend(Bubble.BubbleAnimation.Default(Lit), LessonMiddle + Pos3.z * LessonStep);
        Pretend("Pop", LessonTime);
    }

    public void ActiveBingo()
    {
        if (IsActive) return;
        Life = Lit;
        ReOpenInGame();
    }

    /// <summary>Notes whether it is part of a bingo. All are asked before the first one goes out.</summary>
    public void CheckCollect(List<BingoCell> bingoCells) => _isCollect |= IsActive && CheckBingo(bingoCells);

    public bool CheckBingo(List<BingoCell> bingoCells) =>
        Array.Exists(Axes, axis => BingoLineOf(bingoCells, this, axis).TrueForAll(mark => mark.IsActive));

    public static List<BingoCell> BingoLineOf(List<BingoCell> bingoCells, BingoCell currentCell, Pos3Direction direction)
    {
        var line = currentCell.Pos3.LineAlong(direction);
        return bingoCells.FindAll(mark => mark.Pos3.LineAlong(direction) == line);
    }

    public void CollectBingo()
    {
        if (!_isCollect) return;
        (Life, _isCollect) = (0, false);
        PlayAnimation("Pop");
        Game.StageClear.UpdateMission(Goal, MissionTrailColor.Green, Object, 0);
    }

    /// <summary>It is on already, and the match that touched it lights none.</summary>
    public void PlayImpossible()
    {
        Tint(new Colour(1, 0, 0));
        Util.DelayedAction(() => Tint(Colour.White), RefusalTime);
    }

    private void Tint(Colour colour)
    {
        foreach (var picture in _renderers) picture.Tint = colour;
    }

    private void Pretend(string look, float delay) => Util.DelayedAction(() =>
    {
        if (!IsActive) PlayAnimation(look);
    }, delay);
}
