using System.Numerics;

namespace Zorpa;

// Popped bombs fill the rainbow gauge, and a full one sends rainbows to the board.
public partial class PopManager
{
    /// <summary>Seconds in which all rainbows have landed.</summary>
    private const float RainbowTime = 0.8f;

    /// <summary>In the preview, its bar opens first.</summary>
    private const float PreviewDelay = 0.5f;

    private readonly List<Pos3> _reservedPos = [];

    private SceneObject? _rainbow;

    /// <summary>Where the next rainbow must go. Used once, and never in another stage.</summary>
    public static List<Pos3> ReservedPos => Game.Pops._reservedPos;

    /// <summary>Where rainbows start, and where the trails of bombs fly: the gauge, wherever it is now.</summary>
    public Vector3 RainbowStartPos => _rainbow.Exists() ? _rainbow.Transform.Position : Vector3.Zero;

    /// <summary>Never capped: what is too much for one rainbow counts for the next.</summary>
    public int RainbowCount { get; set; }

    /// <summary>Null where no bar is open.</summary>
    public static RainbowBombGauge? RainbowGauge =>
        Game.Instance is SkillPreviewGame ? UIManager.GetUI<InGamePreviewTopBg>()?.RainbowGauge : UIManager.GetUI<InGameTopBg>()?.RainbowGauge;

    public bool IsRainbowReady => RainbowCount >= Game.RAINBOW_GAUGE;

    public void SetRainbowStartPos() => _rainbow = Host.Scenes.FindNamed("rainbow");

    protected virtual void UpdateRainbowCount(IEnumerable<Bubble> bubbles)
    {
        foreach (var bubble in bubbles) RainbowCount += GetRainbowPoints(bubble.BubbleType);
    }

    /// <summary>Whether any set out. Without a friend on the board that could make room, the count waits for a better moment.</summary>
    protected bool BuildRainbowBubble()
    {
        if (!IsRainbowReady || ChooseRainbowCells(RainbowCount / Game.RAINBOW_GAUGE) is not { Count: > 0 } cells) return false;
        foreach (var cell in cells)
        {
            var rainbow = Game.BubbleFactory.BuildBubble(BubbleType.RainbowBomb);
            rainbow.Fly(cell);
            rainbow.Active();
            RainbowCount -= Game.RAINBOW_GAUGE;
        }
        PlayFullGauge();
        Game.Cycle.HoldPhase(this, RainbowTime, Game.UI.RenewRainbowAndMission);
        return true;
    }

    private static int GetRainbowPoints(BubbleType type) => type switch
    {
        BubbleType.MiniBomb => Game.MINI_RATE,
        BubbleType.LineBomb => Game.LINE_RATE,
        BubbleType.MediumBomb => Game.MEDIUM_RATE,
        BubbleType.BigBomb => Game.BIG_RATE,
        BubbleType.CrossBomb => Game.CROSS_RATE,
        BubbleType.MegaBomb => Game.MEGA_RATE,
        BubbleType.SuperBomb => Game.SUPER_RATE,
        _ => 0,
    };

    /// <summary>Rather not where friends are wanted for a goal.</summary>
    private static List<Cell> ChooseRainbowCells(int count)
    {
        var reserved = ReservedPos.Count > 0 ? Game.Grid.GetCell(ReservedPos[0]) : null;
        ReservedPos.Clear();
        if (reserved.Exists()) return [reserved];

        var cells = Game.Grid.GetRandomCellsHasNoSpecialBubbleWithoutColors(count, Game.StageClear.GetMissionBubbleIDs()).ToList();
        if (cells.Count < count) cells.AddRange(Game.Grid.GetRandomCellsHasNormalBubble(count).Except(cells).Take(count - cells.Count));
        return cells;
    }

    private static void PlayFullGauge()
    {
        if (Game.Instance is SkillPreviewGame) Util.DelayedAction(() => RainbowGauge?.PlayFullEffect(), PreviewDelay);
        else RainbowGauge?.PlayFullEffect();
    }
}
