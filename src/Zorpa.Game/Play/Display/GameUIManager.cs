using System.Collections;

namespace Zorpa;

/// <summary>What is shown around the board, and which screens open when a stage begins, runs out of balls or ends.</summary>
public partial class GameUIManager : BaseActor
{
    /// <summary>Seconds in which the player sees what the stage asks for.</summary>
    private const float StartTime = 2;

    private readonly List<BaseIngameUI> _scoreList = [];

    /// <summary>Finds the goals, which are on the bar by now.</summary>
    public void Initialize()
    {
        _scoreList.Clear();
        _scoreList.AddRange(Util.FindObjectOfClassType<BaseIngameUI>().Where(element => element.UIType == IngameUI.Score));
        foreach (var element in _scoreList) element.InitUI();
    }

    public void RenewRainbowAndMission()
    {
        if (Game.Instance is SkillPreviewGame) return;
        UIManager.GetUI<InGameTopBg>()?.RainbowGauge?.UpdateUI();
        foreach (var element in _scoreList) element.UpdateUI();
    }

    public override void OnReadyToStart()
    {
        Initialize();
        if (UIManager.ShowUI<InGameTopBg>() is { } bar)
        {
            bar.PlayAnimation("Start");
            if (!StageManager.Kind.HasPause) bar.HidePause();
        }
        EndCycleWithDelay(StartTime);
    }

    public override void OnReadyForClear()
    {
        UIManager.ShowUI<StageClearSideEffect>();
        EndClearCycle();
    }

    public override void OnEndClear()
    {
        RenewRainbowAndMission();
        UIManager.GetUI<StageClear>()?.EndSkip();
        // Its own cycle goes on from here.
        if (PlayMode.Current.IsTutorial) return;
        Util.Run(RenewClearUi(wait: true), EndClearCycle);
    }

    /// <summary>The result takes the place of the bonus, once the server has answered.</summary>
    public IEnumerator RenewClearUi(bool wait)
    {
        if (wait) yield return Util.WaitForSeconds(0.5f);
        while (StageManager.IsResponseWaiting) yield return null;
        if (UIManager.IsActivated<StageClearPopup>()) yield break;
        UIManager.CloseUI<StageClear>();
        UIManager.CloseUI<StageClearSideEffect>();
        UIManager.ShowUI<StageClearPopup>();
    }
}
