using System.Collections;
using System.Numerics;

namespace Zorpa;

// Reports come from pops, the board and special modes at any time of a turn.
public partial class StageClearManager
{
    private const float ShortestFlight = 0.3f;
    private const float LongestFlight = 0.6f;

    /// <summary>So long a trail fades after it has arrived.</summary>
    private const float FadeTime = 0.5f;

    /// <summary>When it is a goal: counts one, and a trail flies from there to its display.</summary>
    public virtual void UpdateMission(string name, MissionTrailColor color, SceneObject startPoint, float delay)
    {
        if (GetChecker(name) is not { } checker || checker.IsCleared()) return;
        Notify(name, 1);
        if (Game.Cycle.IsWin()) NotifyUI(name);
        else Util.Run(Fly(checker, startPoint, delay));
    }

    /// <summary>Counts one up or down; the display follows after the delay.</summary>
    public virtual void UpdateMissionWithoutTrail(string name, float delay, bool decrease)
    {
        if (!Game.Cycle.IsUnderPlay() || GetChecker(name) is not { } checker || checker.IsCleared()) return;
        Notify(name, decrease ? -1 : 1);
        Util.DelayedAction(() => NotifyUI(name), delay);
    }

    /// <summary>
    /// Counts towards the goals of that name. Each call needs one of <see cref="NotifyUI"/>: no turn ends before.
    /// </summary>
    public virtual void Notify(string key, int quantity)
    {
        if (!Game.Cycle.IsUnderPlay()) return;
        foreach (var checker in _checkerList)
        {
            if (checker.ClearType != key) continue;
            _notifyWaitList.Add(checker);
            checker.Notify(key, quantity);
        }
    }

    /// <summary>What was counted is seen.</summary>
    public virtual void NotifyUI(string key)
    {
        foreach (var checker in _checkerList)
        {
            if (checker.ClearType != key) continue;
            _notifyWaitList.Remove(checker);
            checker.NotifyUI();
        }
    }

    /// <summary>Things left the board, or came back, that nobody popped: goals that go by what there is follow them.</summary>
    public void Recount()
    {
        foreach (var checker in _checkerList.OfType<RemoveClearChecker>())
        {
            var before = checker.Current;
            checker.Notify(checker.ClearType, 0);
            if (checker.Current != before) checker.NotifyUI();
        }
    }

    private IEnumerator Fly(IClearChecker checker, SceneObject startPoint, float delay)
    {
        // What left the board may be somewhere else when the trail starts.
        var start = startPoint.Transform.Position;
        var moveTime = RandomHelper.Random(ShortestFlight, LongestFlight) * Game.ActionTimeScale;
        try
        {
            yield return Util.WaitForSeconds(delay);
            SendTrail(startPoint.Exists() && startPoint.IsActiveInTree ? startPoint.Transform.Position : start, checker.Point, moveTime);
            yield return Util.WaitForSeconds(moveTime);
        }
        finally
        {
            // Whatever became of the trail: the turn waits for this.
            NotifyUI(checker.ClearType);
        }
    }

    private static void SendTrail(Vector3 start, SceneObject target, float moveTime)
    {
        var trail = EffectFactory.Instance.InstantiateEffect(EffectIdentifier.MISSION_TRAIL);
        trail.SetPosition(start);
        trail.SimulateNCollect((moveTime + FadeTime) * Game.ActionTimeScale);
        trail.Object.Get<MissionTrail>()?.Move(target, moveTime);
        SoundManager.PlaySfx("bubble_number");
    }
}
