namespace Zorpa;

/// <summary>A mark below a bubble. Pops light it; when a whole line of marks is lit, each counts and goes dark again.</summary>
public class BingoCell : BaseOnCellObject
{
    /// <summary>Along which lines run.</summary>
    public static readonly Pos3Direction[] Axes = [Pos3Direction.X, Pos3Direction.Y, Pos3Direction.Z];

    private const string Goal = "Bingo";

    /// <summary>The life of a mark that is lit, so that it looks the same wherever its animations begin anew.</summary>
    private const int Lit = 2;

    private const float RefusalTime = 0.5f;

    /// <summary>It turns the yellow light into coral.</summary>
    private static readonly Colour Refusal = Colour.Parse("#F0608C");

    // When the game starts: the middle of the line lights up, its neighbours a moment before and after, and all flare up.
    private const float LessonMiddle = 1.5f;
    private const float LessonStep = 0.2f;
    private const float LessonEnd = 2.6f;

    private List<Drawable> _renderers = [];

    /// <summary>It lies on a line that is complete.</summary>
    private bool _isCollect;

    public bool IsActive => Life == Lit;

    public Pos3 Pos3 => ParentCells[0].Pos3;

    public static List<BingoCell> BingoLineOf(List<BingoCell> bingoCells, BingoCell currentCell, Pos3Direction direction)
    {
        var line = currentCell.Pos3.LineAlong(direction);
        return bingoCells.FindAll(mark => mark.Pos3.LineAlong(direction) == line);
    }

    public override void Init()
    {
        base.Init();
        // It ends dark.
        PlayAnimation("Pop", 1);
        _renderers = [.. FindPictures()];
    }

    public override void ReOpenInGame() => PlayAnimation(Bubble.BubbleAnimation.Default(Life));

    /// <summary>Before the first shot, the line in the middle of the board shows what a bingo is.</summary>
    public override void OnGameStart()
    {
        if (Pos3.x != 0) return;
        Show(Bubble.BubbleAnimation.Default(Lit), LessonMiddle + Pos3.z * LessonStep);
        Show("Pop", LessonEnd);

        void Show(string look, float delay) => Util.DelayedAction(() =>
        {
            if (!IsActive) PlayAnimation(look);
        }, delay);
    }

    public void ActiveBingo()
    {
        if (IsActive) return;
        Life = Lit;
        ReOpenInGame();
    }

    /// <summary>Whether it is part of a bingo. All marks are asked before the first of them goes dark.</summary>
    public void CheckCollect(List<BingoCell> bingoCells) => _isCollect |= IsActive && CheckBingo(bingoCells);

    public bool CheckBingo(List<BingoCell> bingoCells) =>
        Array.Exists(Axes, axis => BingoLineOf(bingoCells, this, axis).TrueForAll(mark => mark.IsActive));

    public void CollectBingo()
    {
        if (!_isCollect) return;
        (Life, _isCollect) = (0, false);
        PlayAnimation("Pop");
        Game.StageClear.UpdateMission(Goal, MissionTrailColor.Green, Object, 0);
    }

    /// <summary>It is lit already, and refuses the match that touched it.</summary>
    public void PlayImpossible()
    {
        Tint(Refusal);
        Util.DelayedAction(() => Tint(Colour.White), RefusalTime);
    }

    private void Tint(Colour colour)
    {
        foreach (var picture in _renderers) picture.Tint = colour;
    }
}
