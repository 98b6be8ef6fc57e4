using System.Numerics;
using PB.Stage;

namespace Zorpa;

/// <summary>The root of a stage's scene, through which its parts reach each other.</summary>
public partial class Game : SingletonSceneObject<Game>
{
    public const int MINIMUM_SPECIAL_MATCH_COUNT = 3;
    public const int MAXIMUM_SPECIAL_MATCH_COUNT = 6;

    /// <summary>Percent of the board that must pop in a turn to be praised; more than the others is praised more.</summary>
    public const int GOOD_GRADE = 30;

    public const int GREAT_GRADE = 38;
    public const int WOW_GRADE = 45;

    /// <summary>Seconds between a pop and what flies from it.</summary>
    public static float POP_DELAY => Instance._popDelay;

    /// <summary>Stretches what bubbles do, and how long is waited for it.</summary>
    public static float ActionTimeScale => Instance._actionTimeScale;

    [Authored] private float _popDelay = 0.1f;
    [Authored] private float _actionTimeScale = 1;

    private PBGetStageBalanceResponse _stageBalanceInfo = null!;
    private GameMode _mode;

    /// <summary>The stage's own copy: what changes elsewhere meanwhile doesn't reach it.</summary>
    public static PBGetStageBalanceResponse StageBalanceInfo => Instance._stageBalanceInfo;

    public static GameMode GameMode => Instance._mode;

    /// <summary>The coin game and a player's very first stage know no skills.</summary>
    public static bool IsSkillEnable() => !PlayMode.Of(GameMode).IsTutorial;

    /// <summary>Whether a person plays, whose pictures are worth keeping.</summary>
    public static bool IsCapturableGame() => HasInstance() && Instance.IsPlayedByPerson;

    /// <summary>For whoever leaves a stage or begins it again: nothing of it goes on.</summary>
    public static void OnCloseGameScene()
    {
        if (Util.HasInstance()) Util.Instance.StopRoutines();
        EffectFactory.Instance.OnCloseGameScene();
    }

    protected virtual bool IsPlayedByPerson => true;

    protected override void OnCreated()
    {
        IngameCamera.IsSkillPreview = false;
        Host.Display.FrameRate = Setting.FrameRate;
        Host.Display.StaysAwake = false;
        PrepareBalance();
        LocalizationManager.Init();
        StageManager.ClearContinueCount();
        CharacterManager.ClearPool();
        UIManager.OnLoadInGame();
        UIManager.UpdateCamera();
        CopyBalance(StageManager.BalanceInfo);
        Host.Clock.Scale = 1;
        buildManager();
        LoadTutorial();
        if (StageManager.Kind.BeginEvent is { } news) AdjustService.SendEvent(news);
        StageManager.StartNew();
        // It tells how many balls are left and who plays, so it comes last.
        StageManager.SaveEndRequest();
    }

    /// <param name="info">Null for a stage of which nothing is known.</param>
    protected void CopyBalance(PBGetStageBalanceResponse? info)
    {
        _stageBalanceInfo = info?.Clone() ?? new PBGetStageBalanceResponse();
        _stageBalanceInfo.StageBalance ??= new PBStageBalance();
        _copiedBalance = _stageBalanceInfo.StageBalance.Clone();
        _mode = (GameMode)_copiedBalance.GameMode;
    }

    protected override void OnEnabled()
    {
        BaseSceneObject.Removed += CountRemoved;
        Host.Quitting += Util.Quit;
        Host.Display.Resized += FollowScreen;
    }

    protected override void OnDisabled()
    {
        BaseSceneObject.Removed -= CountRemoved;
        Host.Quitting -= Util.Quit;
        Host.Display.Resized -= FollowScreen;
    }

    /// <summary>Many goals are about getting rid of something.</summary>
    private void CountRemoved(string name)
    {
        _stageClear.Notify(name, 1);
        _stageClear.NotifyUI(name);
    }

    /// <summary>A window may change its size while a stage is played.</summary>
    public void FollowScreen()
    {
        if (IngameCamera.IsSkillPreview || !IngameCamera.Instance.Exists()) return;
        var rise = Vector3.UnitY * IngameCamera.Instance.Fit();
        Grid.Transform.Position += rise;
        if (Object.Find<ComboText>(withInactive: true) is { } words) words.Transform.Position += rise;
        Shooter.FollowScreen();
    }
}
