using System.Numerics;
using BenchmarkDotNet.Attributes;

namespace Zorpa.Bench;

/// <summary>
/// 40 bubbles that burst at the same moment, the largest wave that a rainbow makes. Wanted: pictures that stay below
/// 10 ms, and no garbage between the first moment and the last.
/// </summary>
[MemoryDiagnoser]
public class PopsBench
{
    private readonly List<EffectIdentifier> _pops = [];

    private Host _host = null!;
    private HiddenWindow _window = null!;
    private GlTarget _target = null!;
    private int _steps;

    [Params(0, 40)] public int Count { get; set; }

    [GlobalSetup]
    public void Begin()
    {
        _host = new Host(new HostSettings { Assemblies = [typeof(EffectFactory).Assembly] });
        new SceneObject("Camera").Add<Camera>();
        _window = new HiddenWindow((int)Canvas.Reference.X, (int)Canvas.Reference.Y);
        _target = new GlTarget(HiddenWindow.FindProcedure);
        for (var i = 0; i < Count; i++)
        {
            var pop = EffectFactory.Instance.InstantiateEffect($"{EffectIdentifier.POP_EFFECT}_{(MissionTrailColor)(i % 8)}");
            pop.SetPosition(new Vector3(i % 8 - 3.5f, i / 8 - 2, 0) * 0.7f);
            _pops.Add(pop);
        }
    }

    [Benchmark]
    public void Step()
    {
        Burst();
        _host.Step();
    }

    [Benchmark]
    public void StepAndPicture()
    {
        Burst();
        _host.Step();
        _target.Draw(_host, (int)Canvas.Reference.X, (int)Canvas.Reference.Y);
        _window.Finish();
    }

    [GlobalCleanup]
    public void Close()
    {
        _target.Dispose();
        _window.Dispose();
        _host.Dispose();
    }

    /// <summary>Again whenever the last drops are gone.</summary>
    private void Burst()
    {
        if (_steps++ % 30 != 0) return;
        foreach (var pop in _pops) pop.Simulate();
    }
}
