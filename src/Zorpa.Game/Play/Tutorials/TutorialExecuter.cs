using System.Collections;

namespace Zorpa;

/// <summary>Takes the player through one lesson at a time, for the manager that chose it.</summary>
public sealed class TutorialExecuter
{
    private ITutorialManager? _manager;
    private TutorialMaterial? _material;
    private TutorialView? _view;
    private int _currentIdx;
    private bool _isReported;

    /// <summary>Its steps are seen right now.</summary>
    public bool IsProcessing { get; private set; }

    /// <summary>There is a lesson, with steps that the player hasn't taken yet.</summary>
    public bool HasSteps => _material is not null;

    private TutorialComponent? CurrentStep => _material?.StepList.ElementAtOrDefault(_currentIdx);

    public void SetTutorialInfo(ITutorialManager manager, TutorialMaterial? material)
    {
        (_manager, _material, _currentIdx, _isReported) = (manager, material, 0, false);
        if (!_view.Exists()) _view = QuentaResources.TutorialView();
        HideView();
    }

    /// <summary>Prepares what the lesson speaks of. Nobody waits for it.</summary>
    public void DoComponentInitActions()
    {
        if (!IsReady()) return;
        foreach (var step in _material!.InitList)
        {
            step.Init(null);
            Util.Run(step.DoAction(null));
        }
    }

    public bool IsReady() => _material is { StepList.Count: > 0 } material && material.IsTutorialConditionSatisfied();

    /// <summary>Until this lesson is over. The manager may have prepared another one by then, whose time has yet to come.</summary>
    public IEnumerator TakeAllSteps()
    {
        var lesson = _material;
        while (HasSteps && _material == lesson) yield return ProcessTutorial();
    }

    /// <summary>The next step, and those that follow it at once. With the last one the lesson ends; after an error it breaks off.</summary>
    public IEnumerator ProcessTutorial()
    {
        if (!IsReady() || !_view.Exists())
        {
            Break();
            yield break;
        }
        while (UIManager.IsShowEventPopup) yield return null;
        if (_currentIdx == 0) yield return _material!.WaitForStart();
        if (_material!.IsImmediatelyComplete) Report();
        IsProcessing = true;
        try
        {
            yield return TakeSteps(_view);
        }
        finally
        {
            if (IsProcessing) Break();
        }
        if (CurrentStep is null) CompleteTutorial();
    }

    /// <summary>Whatever steps are left.</summary>
    public void CompleteTutorial()
    {
        if (_material is not { } material) return;
        UIManager.EnableTouchCanvasGroup();
        foreach (var step in material.EndList) Util.Run(step.DoAction(null));
        if (!material.DontSendCompleteCallToServer) Report();
        _manager!.OnTutorialComplete(material.Id);
        Clear();
        _manager.SetNextTutorial();
    }

    /// <summary>The lesson can't go on. It comes again another time.</summary>
    public void Break()
    {
        UIManager.EnableTouchCanvasGroup();
        Clear();
        _manager?.OnTutorialBreak();
    }

    public bool IsLastTutorialComplete() => _currentIdx + 1 == _material?.StepList.Count;

    public void GoNextPhase() => CurrentStep?.GoNextPhase();

    public void GoPrevPhase() => CurrentStep?.GoPrevPhase();

    /// <summary>The player has done what the step waits for, elsewhere.</summary>
    public void ProcessTutorialExternal() => _view?.OnProcessTutorialExternal();

    public void HideView()
    {
        if (_view.Exists()) _view.Hide();
    }

    /// <summary>Breaks off in the middle when a step can't be taken.</summary>
    private IEnumerator TakeSteps(TutorialView view)
    {
        bool isChained;
        do
        {
            var step = CurrentStep!;
            isChained = step.ChainedProcessing;
            try
            {
                yield return view.ProcessTutorial(step);
            }
            finally
            {
                step.End();
            }
            if (view.IsShowing || step.HasFailed) yield break;
            if (step.SendCompleteRequest) Report();
            _currentIdx++;
        }
        while (isChained && CurrentStep is not null);
        IsProcessing = false;
    }

    /// <summary>Once for each lesson.</summary>
    private void Report()
    {
        if (_isReported) return;
        _isReported = true;
        LearnedLessons.Add(_material!.Id);
    }

    private void Clear()
    {
        (_material, _currentIdx, IsProcessing) = (null, 0, false);
        if (_view.Exists()) _view.HideForGood();
        _view = null;
    }
}
