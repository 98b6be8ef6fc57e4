namespace Zorpa;

// What the shot, pops and goals want to know of a cell.
public partial class Cell
{
    public bool IsShootable() => Bubble is { IsShootable: true } && !Game.Grid.IsShootBlocked(_pos3);

    public bool HasObstacleBubble() => Bubble is { IsShootable: false };

    public bool IsMatchable() => Bubble is { IsMatchable: true };

    public bool IsUnAffectable() => Bubble is { IsUnAffectable: true };

    /// <summary>Something here is asked for by the stage.</summary>
    public bool HasMission() => HasMissionBubble() || HasMissionOnCellObject();

    public bool HasMissionBubble()
    {
        if (!HasBubble()) return false;
        var missions = Game.StageClear.GetMissions();
        foreach (var bubble in _bubbles)
        {
            if (missions.Contains(bubble.Name)) return true;
        }
        return false;
    }

    public bool HasMissionOnCellObject()
    {
        if (!HasOnCellObject()) return false;
        var missions = Game.StageClear.GetMissions();
        return _attachedObjects.Exists(thing => missions.Contains(thing.Type.ToString()));
    }
}
