using System.Collections;
using PB.Enum;

namespace Zorpa;

/// <summary>Explains a stage while it is played: a step before each shot, until nothing more is new.</summary>
public sealed class InGameTutorialManager : BaseActor, ITutorialManager
{
    private readonly TutorialExecuter _executer = new();

    private TutorialMaterial? _material;
    private bool _isBusy;
    private bool _hasTaught;

    /// <summary>The player is led, and can neither pause nor use items.</summary>
    public static bool IsBusy => Game.HasInstance() && Game.InGameTutorial is { _isBusy: true };

    /// <summary>Whom the lesson about a boss speaks of.</summary>
    public Snake? Boss { get; private set; }

    /// <summary>What that boss is after.</summary>
    public BaseAnimatingSprite? Pot { get; private set; }

    private static int StageNo => StageManager.BalanceInfo?.StageBalance.StageNo ?? StageManager.GetStageNum();

    /// <summary>
    /// The lesson about a new item that the won stage brings, or an earlier one whose result the player never saw. It is known then.
    /// Null for none.
    /// </summary>
    public static TutorialData? CheckIngamePopupTutorial()
    {
        var lesson = Enumerable.Range(0, StageNo).Select(back => MasterData.GetInGamePopupTutorial(StageNo - back))
            .FirstOrDefault(lesson => lesson is not null && !TutorialData.IsCompleted(lesson.Id));
        if (lesson is not null) LearnedLessons.Add(lesson.Id);
        return lesson;
    }

    /// <summary>Whether this stage is explained.</summary>
    public bool HasTutorial() => _material is not null;

    /// <summary>Chooses what the stage explains, once. The coin game needs no words.</summary>
    public void SetNextTutorial()
    {
        if (_hasTaught || Game.IsReplayGame() || StageManager.GetStageType() != PBStageType.Main || !Server.IsLoginSuccess || StageNo == 1) return;
        _material = FindLesson(StageNo);
        if (_material is not null) Prepare();
    }

    /// <summary>Explains the result.</summary>
    /// <param name="item">The lesson about a new item that it shows.</param>
    public void SetClearTutorial(TutorialData? item = null)
    {
        var stageNo = item?.StartStage ?? StageNo;
        if (StageManager.IsClearedAllNormalStage || MasterData.GetInGameClearTutorial(stageNo) is not { } lesson
            || TutorialData.IsCompleted(lesson.Id)) return;
        _material = QuentaResources.Tutorial($"IngameClear{stageNo}");
        if (_material is null) return;
        Prepare();
        Util.Run(_executer.TakeAllSteps());
    }

    public override void OnReadyToStart()
    {
        UIManager.DisableTouchCanvasGroup();
        _executer.DoComponentInitActions();
        EndMyCycle();
    }

    public override void OnWaitForFire() => TakeStep(EndMyCycle);

    public override void OnUseSkill() => TakeStep(EndSkillCycle);

    public void OnTutorialComplete(int tutorialId)
    {
        TutorialData.SetClearTutorial(tutorialId);
        GiveBack();
    }

    public void OnTutorialBreak() => GiveBack();

    public void SetBoss(Snake boss) => Boss = boss;

    public void SetPot(BaseAnimatingSprite pot) => Pot = pot;

    /// <summary>Whoever leaves in the middle of a lesson finds the next screens open.</summary>
    protected override void OnDestroyed()
    {
        if (_isBusy) UIManager.EnableTouchCanvasGroup();
    }

    /// <summary>The first stages explain themselves by their numbers, all others by the table of lessons.</summary>
    private static TutorialMaterial? FindLesson(int stageNo)
    {
        if (stageNo > 2 && (MasterData.GetInGameStartTutorial(stageNo) is not { } row || TutorialData.IsCompleted(row.Id))) return null;
        var lesson = QuentaResources.Tutorial($"Stage{stageNo}");
        return lesson is null || stageNo != 2 && TutorialData.IsCompleted(lesson.Id) ? null : lesson;
    }

    private void Prepare()
    {
        _isBusy = true;
        Game.Shooter.TurnOffTouch();
        _executer.SetTutorialInfo(this, _material);
    }

    private void TakeStep(Action goOn)
    {
        if (!_executer.HasSteps || _executer.IsProcessing) goOn();
        else Run(Take());

        IEnumerator Take()
        {
            try
            {
                yield return _executer.ProcessTutorial();
            }
            finally
            {
                if (this.Exists()) goOn();
            }
        }
    }

    /// <summary>
    /// From here on the player is on his own. If the lesson ends with a shot, that one flies first: touch and items come back
    /// with the next turn.
    /// </summary>
    private void GiveBack()
    {
        var placesItems = _material is { DontPlaceItemOnComplete: false };
        (_isBusy, _hasTaught, _material) = (false, true, null);
        if (!Game.HasInstance() || !Game.Cycle.IsShotAwaited || Game.Shooter.SelectedCell.Exists()) return;
        Game.Shooter.TurnOnTouch();
        if (placesItems) Util.Run(Game.IngameItem.ProcessStartItem());
    }
}
