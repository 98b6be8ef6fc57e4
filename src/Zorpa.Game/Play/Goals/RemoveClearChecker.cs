namespace Zorpa;

/// <summary>Nothing of a kind may be left on the board, however much of it grows meanwhile.</summary>
public class RemoveClearChecker : CollectClearChecker
{
    /// <summary>Counts what is on the board; null when the goal's name is none of its kinds.</summary>
    private Func<int>? _missionGetter;

    /// <summary>None. What the stage asks for is what there is to begin with.</summary>
    public override int Goal { get => 0; set => Current = value; }

    public override void InitUI()
    {
        base.InitUI();
        _missionGetter = FindCounter();
        if (_missionGetter is not null) Current = _missionGetter();
        UpdateUI();
    }

    public override void Notify(string key, int quantity)
    {
        if (key == ClearType && _missionGetter is not null) Current = _missionGetter();
    }

    public override void NotifyUI()
    {
        UpdateUI();
        CheckOff();
        PlayAnimation("Get");
    }

    public override void UpdateUI()
    {
        if (!IsCleared()) Show($"{Current}");
    }

    public override bool IsCleared() => Current == 0;

    public override void UpdateCountImmediately() => Show($"{Current}");

    public override int GetRemainCount() => Current;

    private Func<int>? FindCounter()
    {
        if (Enum.TryParse<BubbleType>(ClearType, ignoreCase: true, out var bubble)) return () => Game.Grid.GetObjectCount(bubble);
        if (Enum.TryParse<OnCellObjectType>(ClearType, ignoreCase: true, out var thing)) return () => Game.Grid.GetObjectCount(thing);
        return null;
    }
}
