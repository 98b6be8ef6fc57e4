using System.Numerics;
using BenchmarkDotNet.Attributes;

namespace Zorpa.Bench;

/// <summary>
/// Five thousand friends who rush by above the town. Wanted: a step and what is drawn of it far below a picture's 16 ms.
/// </summary>
public class FriendsBench : PictureBench
{
    private ScrollView _scroll = null!;

    /// <summary>Down the list, in reference pixels a step; a row is a bit over a hundred high.</summary>
    [Params(0, 20, 200)] public int Pace { get; set; }

    protected override Host Open()
    {
        var host = new Host(new HostSettings { Assemblies = [typeof(Game).Assembly] });
        SampleTown.Open(host);
        _scroll = HomeFriends.Sample.Thousands().Object.Find<ScrollView>()!;
        host.Step(Clock.StepsPerSecond);
        return host;
    }

    protected override void Act()
    {
        if (_scroll.Position.Y < 0.01f) _scroll.Position = Vector2.UnitY;
        if (Pace > 0) _scroll.Shift(new Vector2(0, Pace));
    }
}
