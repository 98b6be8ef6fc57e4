using System.Numerics;
using BenchmarkDotNet.Attributes;

namespace Zorpa.Bench;

/// <summary>A busy moment: 600 tweens begin and end every second, half of them on curves, and 600 are under way.</summary>
[MemoryDiagnoser]
public class TweenBench
{
    private readonly List<Transform> _things = [];
    private Host _host = null!;
    private int _next;

    [GlobalSetup]
    public void Fill()
    {
        _host = new Host(new HostSettings());
        for (var i = 0; i < 600; i++) _things.Add(new SceneObject("thing").Transform);
        for (var i = 0; i < 60; i++) Step();
    }

    [Benchmark]
    public void Step()
    {
        for (var i = 0; i < 5; i++)
        {
            Tween.Move(Next(), Route.Bent(Vector3.Zero, Vector3.UnitY, Vector3.UnitX), 1).Ease(Ease.InOutSine);
            Tween.Scale(Next(), 2, 1).Ease(Ease.OutBack);
        }
        _host.Step();
    }

    private Transform Next() => _things[_next++ % _things.Count];
}
