using System.Numerics;
using BenchmarkDotNet.Attributes;

namespace Zorpa.Bench;

/// <summary>
/// Five thousand friends who rush by above the town. Wanted: a step and what is drawn of it far below a picture's 16 ms.
/// </summary>
[MemoryDiagnoser]
public class FriendsBench
{
    private Host _host = null!;
    private GlTarget _target = null!;
    private HiddenWindow _window = null!;
    private ScrollView _scroll = null!;

    /// <summary>Down the list, in reference pixels a step; a row is a bit over a hundred high.</summary>
    [Params(0, 20, 200)] public int Pace { get; set; }

    [GlobalSetup]
    public void Begin()
    {
        _host = new Host(new HostSettings { Assemblies = [typeof(Game).Assembly] });
        SampleTown.Open(_host);
        _scroll = HomeFriends.Sample.Thousands().Object.Find<ScrollView>()!;
        _host.Step(Clock.StepsPerSecond);
        _window = new HiddenWindow((int)_host.Display.Size.X, (int)_host.Display.Size.Y);
        _target = new GlTarget(HiddenWindow.FindProcedure);
        StepAndDraw();
    }

    [Benchmark]
    public void Step()
    {
        if (_scroll.Position.Y < 0.01f) _scroll.Position = Vector2.UnitY;
        if (Pace > 0) _scroll.Shift(new Vector2(0, Pace));
        _host.Step();
    }

    [Benchmark]
    public void StepAndDraw()
    {
        Step();
        _target.Draw(_host, (int)_host.Display.Size.X, (int)_host.Display.Size.Y);
        _window.Finish();
    }

    [GlobalCleanup]
    public void Close()
    {
        _target.Dispose();
        _window.Dispose();
        _host.Dispose();
    }
}
