using System.Numerics;

namespace Zorpa;

/// <summary>Counts what the stage asks for.</summary>
[Later("goals, their display, the win and its bonus")]
public class StageClearManager : BaseActor
{
    /// <summary>Where the coins of the bonus fly to.</summary>
    public Vector3 CoinWorldDestination => Vector3.Zero;

    public virtual bool IsClear() => false;

    /// <summary>The names of the stage's goals.</summary>
    public virtual List<string> GetMissions() => [.. Game.StageBalanceInfo.StageGoalList.Select(goal => goal.GoalType)];

    /// <summary>The colours among them, and all others.</summary>
    public List<string> GetMissionBubbleIDs() => GetMissions();

    /// <summary>Null when the stage has no goal of that name.</summary>
    public virtual IClearChecker? GetChecker(string key) => null;

    /// <summary>Counts towards the goals of that name. Each call needs one of <see cref="NotifyUI"/>.</summary>
    public virtual void Notify(string key, int quantity) { }

    public virtual void NotifyUI(string key) { }

    /// <summary>When it is a goal: counts one, and a trail of that colour flies from there to its counter.</summary>
    public virtual void UpdateMission(string name, MissionTrailColor color, SceneObject startPoint, float delay) { }

    public virtual void UpdateMissionWithoutTrail(string name, float delay, bool decrease) { }

    /// <summary>Coins for a bomb that was left when the stage was won.</summary>
    public virtual void SpawnClearCoin(BubbleType type, Vector3 position) { }

    /// <summary>The same for whatever the table of bonuses names, such as "shooting_bubble".</summary>
    public void SpawnClearCoin(string type, Vector3 position) { }

    /// <summary>Coins have arrived.</summary>
    public virtual void AddCoin(int points) { }
}
