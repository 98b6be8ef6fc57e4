using System.Collections;

namespace Zorpa;

/// <summary>What every lesson is shown with: darkness, words, an arrow and a hand. It shows one step at a time, and hears its touches.</summary>
public sealed partial class TutorialView : Component, IReleased
{
    /// <summary>Seconds until nothing of it is seen any more.</summary>
    private const float GoingTime = 0.2f;

    [Authored] private Group _everything = null!;
    [Authored] private SceneObject _dimmed = null!;

    /// <summary>Keeps fingers from everything below, also without darkness.</summary>
    [Authored] private SceneObject _touchArea = null!;

    private TutorialComponent? _currentComponent;

    /// <summary>The step whose touch has come; another one doesn't count.</summary>
    private TutorialComponent? _workingComponent;

    private Routine? _going;

    private bool _isWaiting;

    /// <summary>A step waits for the player, or did until it became impossible.</summary>
    public bool IsShowing { get; private set; }

    /// <summary>It's the player's turn.</summary>
    public bool IsAwaiting => IsShowing && !_isWaiting && _workingComponent is null && _currentComponent is not null;

    /// <summary>Shows a step until the player has taken it, or can't take it any more.</summary>
    public IEnumerator ProcessTutorial(TutorialComponent step)
    {
        (IsShowing, _isWaiting) = (true, true);
        _going?.Stop();
        Object.IsActive = true;
        HideWords();
        EnableTouch();
        Darken(step is { IsDimmedUse: true, IsPossible: true });
        if (step.StepDelayTime > 0) yield return Util.WaitForSeconds(step.StepDelayTime);
        _isWaiting = false;
        if (!step.IsPossible) yield break;
        InitTutorialView(step);
        while (IsShowing)
        {
            if (_workingComponent is not null) yield return null;
            else if (step.IsDone) OnProcessTutorialExternal();
            else if (!step.IsPossible) yield break;
            else yield return null;
        }
    }

    /// <summary>Shows a step at once: a later phase of the same one, or a step within it.</summary>
    public void InitTutorialView(TutorialComponent step)
    {
        (_currentComponent, _workingComponent) = (step, null);
        RemoveTemplate();
        HideWords();
        ShowSpeech(step);
        HideHole();
        Darken(step.IsDimmedUse);
        _touchArea.IsActive = !step.IsBoxColliderBlock;
        _pointing?.Stop();
        _pointing = Run(AdjustArrowAndHand());
        step.Init(this);
    }

    /// <summary>What the step leads to has the player to itself.</summary>
    public void StepAside()
    {
        HideWords();
        HideHole();
        HideDimmed();
        DisableTouch();
    }

    /// <summary>Players see how it goes.</summary>
    public void Hide() => Go(() => Object.IsActive = false);

    /// <summary>The same, and it doesn't come back.</summary>
    public void HideForGood()
    {
        if (Object.IsActive) Go(Object.Destroy);
        else Object.Destroy();
    }

    public void HideDimmed() => UIManager.FadeAway(_dimmed);

    public void EnableTouch() => _touchArea.IsActive = true;

    /// <summary>What lies below can be touched.</summary>
    public void DisableTouch() => _touchArea.IsActive = false;

    /// <summary>What the step shows was touched, or the player has done elsewhere what it waits for.</summary>
    public void OnProcessTutorialExternal() => OnProcessTutorial(touched: null);

    /// <summary>Anywhere but on a button.</summary>
    public void OnReleased(Touch touch)
    {
        if (!touch.IsInside) return;
        if (_currentComponent?.ProcessType == TutorialProcessType.DimmedTouch) OnProcessTutorial(touched: null);
        else if (_currentComponent?.ProcessType == TutorialProcessType.PosTouch) OnProcessTutorial(CellBelow(touch));
    }

    protected override void OnCreated() => _mask.Clicked += OnProcessTutorialExternal;

    /// <summary>Messages come first: something may have failed.</summary>
    protected override void OnUpdate()
    {
        var isMessage = UIManager.GetLastDlg().Exists();
        (_everything.Alpha, _everything.CatchesTouches) = (isMessage ? 0 : 1, !isMessage);
    }

    /// <summary>What is still seen of its parts goes with them, so they stay that long.</summary>
    private void Go(Action gone)
    {
        if (!Object.IsActive) return;
        _currentComponent = null;
        _pointing?.Stop();
        StepAside();
        HideTemplate();
        _going?.Stop();
        _going = Run(Util.Delay(gone, GoingTime));
    }

    private void Darken(bool isDark)
    {
        if (isDark) _dimmed.IsActive = true;
        else HideDimmed();
    }

    private static Pos3? CellBelow(Touch touch) => Game.HasInstance() ? Pos3Helper.ToPos3(touch.World - Game.Grid.Transform.Position) : null;

    private void OnProcessTutorial(Pos3? touched)
    {
        if (_isWaiting || _currentComponent is not { } step || _workingComponent == step) return;
        if (step.ProcessType == TutorialProcessType.MaskTouch) HideTutorial();
        else if (step.ProcessType != TutorialProcessType.SubStep && step.IsConditionSatisfied(touched))
        {
            _workingComponent = step;
            Run(Act(step, touched));
        }
    }

    /// <summary>The lesson goes on even if the step has failed.</summary>
    private IEnumerator Act(TutorialComponent step, Pos3? touched)
    {
        try
        {
            yield return step.DoAction(touched);
        }
        finally
        {
            if (this.Exists()) HideTutorial();
        }
    }

    /// <summary>The step is over. One that follows at once finds the view as it is.</summary>
    private void HideTutorial()
    {
        IsShowing = false;
        if (_currentComponent?.ChainedProcessing != true) Hide();
    }
}
