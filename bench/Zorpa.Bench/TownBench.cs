using System.Numerics;
using BenchmarkDotNet.Attributes;

namespace Zorpa.Bench;

/// <summary>
/// The whole town below the screens of the home, at rest and while it glides. All canvases hang on its camera. Wanted: a
/// step and what is drawn of it far below a picture's 16 ms, with nothing for the collector.
/// </summary>
[MemoryDiagnoser]
public class TownBench
{
    private Host _host = null!;
    private GlTarget _target = null!;
    private HiddenWindow _window = null!;
    private int _steps;

    [Params(false, true)] public bool IsMoving { get; set; }

    [GlobalSetup]
    public void Begin()
    {
        _host = new Host(new HostSettings { Assemblies = [typeof(Game).Assembly] });
        SampleTown.Open(_host, wonStages: 60, "meadow_bench", "meadow_fountain", "meadow_telescope", "square_bench",
            "square_fountain", "square_telescope", "harbour_bench", "harbour_fountain", "harbour_telescope");
        UIManager.OnLoadHome();
        _host.Step(10 * Clock.StepsPerSecond);
        _window = new HiddenWindow((int)_host.Display.Size.X, (int)_host.Display.Size.Y);
        _target = new GlTarget(HiddenWindow.FindProcedure);
        StepAndDraw();
    }

    [Benchmark]
    public void Step()
    {
        if (IsMoving) Home.Camera!.Move(new Vector3(0, _steps++ % 200 < 100 ? 0.05f : -0.05f, 0), Home.Town!.AreaInteraction!.Bounds);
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
