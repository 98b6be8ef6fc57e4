using System.Numerics;
using BenchmarkDotNet.Attributes;

namespace Zorpa.Bench;

/// <summary>
/// 40 bubbles that burst at the same moment, the largest wave that a rainbow makes. Wanted: pictures that stay below
/// 10 ms, and no garbage between the first moment and the last.
/// </summary>
public class PopsBench : PictureBench
{
    private readonly List<EffectIdentifier> _pops = [];

    private int _steps;

    [Params(0, 40)] public int Count { get; set; }

    protected override Host Open()
    {
        var host = new Host(new HostSettings { Assemblies = [typeof(EffectFactory).Assembly] });
        new SceneObject("Camera").Add<Camera>();
        for (var i = 0; i < Count; i++)
        {
            var pop = EffectFactory.Instance.InstantiateEffect($"{EffectIdentifier.POP_EFFECT}_{(MissionTrailColor)(i % 8)}");
            pop.SetPosition(new Vector3(i % 8 - 3.5f, i / 8 - 2, 0) * 0.7f);
            _pops.Add(pop);
        }
        return host;
    }

    /// <summary>Again whenever the last drops are gone.</summary>
    protected override void Act()
    {
        if (_steps++ % 30 != 0) return;
        foreach (var pop in _pops) pop.Simulate();
    }
}
