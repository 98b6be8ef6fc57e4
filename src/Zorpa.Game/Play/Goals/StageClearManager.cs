using System.Collections;

namespace Zorpa;

/// <summary>
/// Knows what the stage asks for, and decides whether it is won. What is counted flies to its display first: the decision
/// waits for that.
/// </summary>
public partial class StageClearManager : BaseActor
{
    private const float MusicDelay = 3;
    private const float AnnouncementTime = 2;
    private const int TrailCount = 20;
    private const int MostGoals = 3;

    /// <summary>What makes something that can be a goal.</summary>
    public static readonly IReadOnlyDictionary<string, string> GoalGenDict = new Dictionary<string, string> { ["Music"] = "MusicNote" };

    protected readonly List<IClearChecker> _checkerList = [];

    /// <summary>One entry for each report whose display is still to come.</summary>
    private readonly List<IClearChecker> _notifyWaitList = [];

    public override void OnReadyToStart()
    {
        RegisterMissionChecker();
        foreach (var checker in _checkerList) checker.DoSpawnByMission();
        Util.Run(ShowMissionUI());
    }

    public override void OnCheckClear() => Util.Run(CheckClear());

    public override void OnEndSkill() => Util.Run(CheckClearOfSkill());

    public override void OnReadyForClear()
    {
        ActiveCoinChecker();
        Game.BlockPopBalanceInfo();
        EndClearCycle();
    }

    /// <summary>Everything that the stage asks for is done.</summary>
    public virtual bool IsClear() => _checkerList.Count > 0 && _checkerList.TrueForAll(checker => checker.IsCleared());

    public bool IsCurrentGoal(string key) => GetChecker(key) is not null;

    public bool IsCurrentGoalGenerator(string key) => GoalGenDict.TryGetValue(key, out var made) && IsCurrentGoal(made);

    /// <summary>Null when the stage has no goal of that name.</summary>
    public virtual IClearChecker? GetChecker(string key) => _checkerList.Find(checker => checker.ClearType == key);

    /// <summary>The names of the stage's goals.</summary>
    public virtual List<string> GetMissions() => _checkerList.ConvertAll(checker => checker.ClearType);

    /// <summary>The same before any of them is shown.</summary>
    public List<string> GetMissionBubbleIDs() => StageManager.GetCombineRelatedGoals().ConvertAll(goal => goal.GoalType);

    /// <summary>Puts a display for every goal into the bar above the board.</summary>
    protected virtual void RegisterMissionChecker()
    {
        if (PrepareTopBar() is not { } bar) return;
        var goals = StageManager.GetCombineRelatedGoals();
        for (var i = 0; i < goals.Count; i++)
        {
            var checker = MissionFactory.Create(goals[i].GoalType);
            checker.Object.SetParent(bar.GetMissionHolder(Math.Min(i, MostGoals - 1)), keepWorld: false);
            checker.Goal = goals[i].GoalCount;
            _checkerList.Add(checker);
        }
        EffectFactory.Instance.Ready(EffectIdentifier.MISSION_TRAIL, TrailCount);
        RegistCoinChecker();
    }

    /// <summary>The bar with room for the goals; null while there is none.</summary>
    protected InGameTopBg? PrepareTopBar()
    {
        if (UIManager.GetUI<InGameTopBg>() is not { } bar) return null;
        var count = StageManager.GetCombineRelatedGoals().Count;
        if (count is < 1 or > MostGoals && PlayMode.Of(Game.GameMode).Goals != GoalForm.Coins)
            Debug.LogError(StageManager.GetStageApi(), $"has {count} goals. It needs 1 to {MostGoals}: without any it can't be won, and more can't be told apart.");
        bar.InitMission(count, Game.GameMode);
        return bar;
    }

    private IEnumerator ShowMissionUI()
    {
        UIManager.ShowUI<InGameMissionUI>();
        Util.DelayedAction(Game.PlayInGameBgm, MusicDelay);
        yield return Util.WaitForSeconds(AnnouncementTime);
        EndMyCycle();
    }

    /// <summary>Goals before balls: the last ball may have brought the last of them.</summary>
    private IEnumerator CheckClear()
    {
        while (_notifyWaitList.Count > 0) yield return null;
        if (IsClear()) Game.Cycle.GoWin();
        else if (Game.Shooter.IsTurnEnded()) Game.Cycle.GoContinue();
        EndMyCycle();
    }

    private IEnumerator CheckClearOfSkill()
    {
        while (_notifyWaitList.Count > 0) yield return null;
        if (IsClear()) Game.Cycle.GoWin();
        EndSkillCycle();
    }
}
