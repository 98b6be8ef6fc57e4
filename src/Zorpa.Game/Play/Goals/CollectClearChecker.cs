namespace Zorpa;

/// <summary>So many of a kind are to be collected. It shows how many are still wanted, and a check when that is none.</summary>
public class CollectClearChecker : BaseClearChecker
{
    private const string NoCount = "   ";

    [Authored] private Image _vCheckImage = null!;
    [Authored] private SceneObject _goalTextObject = null!;

    /// <summary>By how much the count changed with each report that the display hasn't heard of yet.</summary>
    private readonly Queue<int> _steps = [];

    public override void InitUI()
    {
        base.InitUI();
        if (!_currentText.Exists()) return;
        Show($"{Goal}");
        _goalTextObject.IsActive = true;
        _vCheckImage.Object.IsActive = false;
    }

    public override void Notify(string key, int quantity)
    {
        if (key != ClearType) return;
        var before = Current;
        base.Notify(key, quantity);
        _steps.Enqueue(Current - before);
    }

    /// <summary>A trail has arrived. After the end of the stage some do that nobody counted.</summary>
    public override void NotifyUI()
    {
        ViewCurrent += _steps.TryDequeue(out var step) ? step : 1;
        Show($"{Math.Max(Goal - ViewCurrent, 0)}");
        // Met as soon as the last one is counted, but the check comes with its trail.
        if (ViewCurrent >= Goal) CheckOff();
        PlayAnimation("Get");
    }

    public override void UpdateClearUI()
    {
        if (!IsCleared()) return;
        Show(NoCount);
        _vCheckImage.Object.IsActive = true;
    }

    public override bool IsCleared() => Current >= Goal;

    public override void UpdateCountImmediately() => Show($"{Goal - Current}");

    /// <summary>The moment in which a goal is met can be heard, unlike one that is only shown again.</summary>
    protected void CheckOff()
    {
        if (IsCleared() && !_vCheckImage.Object.IsActive) SoundManager.PlaySfx("ingame_mission_complete");
        UpdateClearUI();
    }
}
