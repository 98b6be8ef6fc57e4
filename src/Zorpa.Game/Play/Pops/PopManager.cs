namespace Zorpa;

/// <summary>
/// Carries out every pop of the board, in the order in which they were asked for. Whoever wants bubbles to pop describes
/// it and puts it into the queue; the next pop phase does the rest, chain reactions included.
/// </summary>
public partial class PopManager : BaseActor
{
    /// <summary>Seconds that a popped bubble stays, so that its last animation can be seen.</summary>
    public const float COLLECT_WAIT_TIME = 2;

    public const float CELL_BOMB_COLLECT_WAIT_TIME = 0.5f;
    public const float RAINBOW_EFFECT_TIME = 0.55f;
    public const float SUPERBOMB_EFFECT_TIME = 0.8f;

    private readonly Queue<BubblePopInfo> _popInfoList = [];

    /// <summary>What was put into the queue last.</summary>
    private BubblePopInfo _newest;

    /// <summary>Neighbours that felt a pop of this phase.</summary>
    private readonly List<Bubble> _checkedNeighborBubbles = [];

    /// <summary>How long the pop phase stays open.</summary>
    private float _lastPopDelayTime;

    public static float TRAIL_WAIT_TIME => Game.POP_DELAY;

    public static float DEFAULT_MOVE_DELAY_TIME => Game.POP_DELAY;

    public bool IsCheckedNeighborBubble(Bubble bubble) => _checkedNeighborBubbles.Contains(bubble);

    /// <summary>Pops those bubbles in the next pop phase, or in this one when it still runs.</summary>
    public virtual void PushPopInfo(BubblePopInfo info)
    {
        if (info.PopList is null) return;
        foreach (var part in info.PopList) part.BubbleList.RemoveAll(bubble => !bubble.Exists());
        if (IsOneBlastWith(_newest, info))
        {
            _newest.PopList!.AddRange(info.PopList);
            return;
        }
        info.IsSpecialMaking |= BuildSpecialBubbleInfoByPattern(ref info);
        _newest = info;
        _popInfoList.Enqueue(info);
    }

    public override void OnReadyToStart()
    {
        _comboText = Game.Instance.Object.Find<ComboText>(withInactive: true);
        SetRainbowStartPos();
        BuildPatterns();
        EndMyCycle();
    }

    public override void OnReady()
    {
        PlayPopFeedback();
        ResetCombos();
        ResetResults();
        EndMyCycle();
    }

    public override void OnPop()
    {
        Game.Grid.PushPopListByChangedCellList();
        PopQueue(EndMyCycle);
    }

    public override void OnArrangeBubble()
    {
        _preComboCount = ComboCount;
        EndMyCycle();
    }

    public override void OnEndTurn()
    {
        BuildRainbowBubble();
        EndMyCycle();
    }

    /// <summary>Whoever has bought balls since then has other things in mind than praise for the last one.</summary>
    public override void OnContinue()
    {
        ResetResults();
        EndMyCycle();
    }

    public override void OnReadyForSkill()
    {
        ResetCombos();
        EndSkillCycle();
    }

    /// <summary>The grid has looked for matches already.</summary>
    public override void OnPopSkill() => PopQueue(EndSkillCycle);

    public override void OnArrangeAfterSkill()
    {
        _preComboCount = ComboCount;
        EndSkillCycle();
    }

    public override void OnEndSkill()
    {
        PlayPopFeedback();
        ResetCombos();
        ResetResults();
        BuildRainbowBubble();
        EndSkillCycle();
    }

    public override void OnReadyForClear()
    {
        // Phases of the bonus wait for nothing else, and the next ones change the cells where rainbows land.
        if (BuildRainbowBubble()) Util.DelayedAction(EndClearCycle, RainbowTime);
        else EndClearCycle();
    }

    /// <summary>The lines of a cross bomb are one pop, and one combo.</summary>
    private bool IsOneBlastWith(BubblePopInfo waiting, BubblePopInfo next) => _popInfoList.Count > 0
        && next.BombBubble.Exists() && next.BombBubble == waiting.BombBubble && next.PopType == waiting.PopType;

    private void PopQueue(Action end)
    {
        if (_popInfoList.Count == 0)
        {
            end();
            return;
        }
        _checkedNeighborBubbles.Clear();
        DoPop();
        Util.DelayedAction(end, _lastPopDelayTime);
    }
}
