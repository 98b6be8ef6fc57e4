using System.Numerics;
using BenchmarkDotNet.Attributes;

namespace Zorpa.Bench;

/// <summary>
/// Forty visitors stroll through the whole town. Wanted: under 0.2 ms a step for them, and no garbage while they walk; a new
/// map well under 50 ms; a way quickly enough for the step of a touch.
/// </summary>
[MemoryDiagnoser]
public class WalkBench
{
    private readonly List<Vector2> _path = [];

    private Host _host = null!;
    private PolyMap _map = null!;

    [GlobalSetup]
    public void Open()
    {
        _host = new Host(new HostSettings { Assemblies = [typeof(Game).Assembly] });
        _host.Log.Written += (_, text) => Console.Error.WriteLine(text);
        WalkersShow.Open(_host, wonStages: 45);
        _map = PolyNav2D.Instance.GetPolyMap(PolyMapType.Building)!;
        if (!FindPath()) throw new InvalidOperationException("No way leads across the meadow.");
    }

    /// <summary>With all else that moves in the town.</summary>
    [Benchmark]
    public void Step() => _host.Step();

    [Benchmark]
    public void GenerateMap() => PolyNav2D.Instance.GenerateMap();

    /// <summary>From one end of the meadow to the other, past everything that stands there.</summary>
    [Benchmark]
    public bool FindPath() => _map.FindPath(new Vector2(-6, -0.5f), new Vector2(6.2f, 2.8f), _path);

    [GlobalCleanup]
    public void Close() => _host.Dispose();
}
