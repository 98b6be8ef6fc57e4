using System.Numerics;

namespace Zorpa;

/// <summary>A place for one goal.</summary>
public sealed class ContinueMission : Component
{
    public BaseClearChecker? ClearChecker { get; private set; }

    public void SetChecker(BaseClearChecker checker)
    {
        ClearChecker = checker;
        checker.Object.SetParent(Object, keepWorld: false);
        checker.Transform.LocalPosition = Vector3.Zero;
    }

    /// <summary>Takes over how far the stage has come.</summary>
    public void Renew()
    {
        if (!ClearChecker.Exists() || !Game.HasInstance()) return;
        if (Game.StageClear.GetChecker(ClearChecker.ClearType) is not { } live) return;
        (ClearChecker.Goal, ClearChecker.Current) = (live.Goal, live.Current);
        ClearChecker.UpdateCountImmediately();
        ClearChecker.UpdateClearUI();
    }

    /// <summary>Takes away what it shows, at once.</summary>
    public void Clear()
    {
        ClearChecker?.Object.DestroyNow();
        ClearChecker = null;
    }
}
