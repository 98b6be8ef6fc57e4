using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>What every lesson is shown with: darkness, words, an arrow and a hand. It shows one step at a time, and hears its touches.</summary>
public sealed partial class TutorialView : Component
{
    [Authored] private Button _dimmed = null!;
    [Authored] private Button _mask = null!;

    /// <summary>Keeps fingers from the screens below, also without darkness.</summary>
    [Authored] private Button _touchObj = null!;

    /// <summary>Keeps them from the town or the board.</summary>
    [Authored] private TouchBox _boxCollider = null!;

    private TutorialComponent? _currentComponent;

    /// <summary>The step whose touch has come; another one doesn't count.</summary>
    private TutorialComponent? _workingComponent;

    private bool _isShowing;
    private bool _isWaiting;

    /// <summary>Shows a step until the player has taken it.</summary>
    public IEnumerator ProcessTutorial(TutorialComponent step)
    {
        (_isShowing, _isWaiting) = (true, true);
        Object.IsActive = true;
        HideWords();
        _dimmed.Object.IsActive = step.IsDimmedUse;
        if (step.StepDelayTime > 0) yield return Util.WaitForSeconds(step.StepDelayTime);
        _isWaiting = false;
        InitTutorialView(step);
        while (_isShowing) yield return null;
    }

    /// <summary>Shows a step at once: a later phase of the same one, or a step within it.</summary>
    public void InitTutorialView(TutorialComponent step)
    {
        (_currentComponent, _workingComponent) = (step, null);
        RemoveTemplate();
        ShowSpeech(step);
        _mask.Object.IsActive = false;
        _dimmed.Object.IsActive = step.IsDimmedUse;
        _boxCollider.IsEnabled = !step.IsBoxColliderBlock;
        EnableTouch();
        HideArrow();
        HideHand();
        Run(AdjustArrowAndHand());
        step.Init(this);
    }

    public void HideDimmed() => _dimmed.Object.IsActive = false;

    public void EnableTouch() => _touchObj.Object.IsActive = true;

    /// <summary>The screens below can be touched.</summary>
    public void DisableTouch() => _touchObj.Object.IsActive = false;

    /// <summary>A hole in a darkness of its own, from the middle of the screen.</summary>
    public void SetMaskRect(Vector2 centre, Vector2 size)
    {
        _mask.Object.IsActive = true;
        _mask.Object.Area!.Resize(size);
        _mask.Object.Area.AnchoredPosition = centre;
    }

    /// <summary>What the step shows was touched, or the player has done elsewhere what it waits for.</summary>
    public void OnProcessTutorialExternal() => OnProcessTutorial();

    protected override void OnCreated()
    {
        _dimmed.Clicked += OnDimmedClicked;
        _touchObj.Clicked += OnDimmedClicked;
        _mask.Clicked += OnProcessTutorial;
    }

    protected override void OnDestroyed() => CollectGuide();

    private void OnDimmedClicked()
    {
        if (_currentComponent?.ProcessType is TutorialProcessType.PosTouch or TutorialProcessType.DimmedTouch) OnProcessTutorial();
    }

    private void OnProcessTutorial()
    {
        if (_isWaiting || _currentComponent is not { } step || _workingComponent == step || step.ProcessType == TutorialProcessType.SubStep) return;
        if (step.ProcessType == TutorialProcessType.MaskTouch)
        {
            HideTutorial();
            return;
        }
        Pos3? touched = step.ProcessType == TutorialProcessType.PosTouch ? CellBelowFinger() : null;
        if (!step.IsConditionSatisfied(touched)) return;
        _workingComponent = step;
        Run(Act(step, touched));
    }

    private IEnumerator Act(TutorialComponent step, Pos3? touched)
    {
        yield return step.DoAction(touched);
        HideTutorial();
    }

    /// <summary>The step is over. A step that follows at once finds the view as it is.</summary>
    private void HideTutorial()
    {
        _isShowing = false;
        if (_currentComponent?.ChainedProcessing != true) Object.IsActive = false;
    }

    private Pos3 CellBelowFinger()
    {
        var finger = Host.Touches.Held.Count > 0 ? Host.Touches.Held[0].World : default;
        return Pos3Helper.ToPos3(finger - Game.Grid.Transform.Position);
    }
}
