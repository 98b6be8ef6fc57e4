using System.Collections;

namespace Zorpa;

/// <summary>The stage is lost: the light cools down, it rains, and the friends on the board shut their eyes.</summary>
[Bundleable("Ingame_Lost")]
public class StageLost : BaseUI
{
    /// <summary>Seconds until the last friend has shut its eyes.</summary>
    private const float SadTime = 1.1f;

    protected override void OnShow()
    {
        if (Game.HasInstance()) Run(ShutEyes());
    }

    /// <summary>One after another, from the visitor up.</summary>
    private static IEnumerator ShutEyes()
    {
        var friends = Game.Grid.CellMap.Values.Where(cell => cell.BaseTypeBubble.Exists()).OrderBy(cell => cell.Transform.Position.Y).ToList();
        var watch = new GameWatch();
        for (var i = 0; i < friends.Count; i++)
        {
            while (!watch.HasPassed(SadTime * i / friends.Count)) yield return null;
            friends[i].BaseTypeBubble?.Grieve();
        }
    }
}
