using BenchmarkDotNet.Attributes;

namespace Zorpa.Bench;

/// <summary>
/// The bubbles of a stage. Wanted: all of them in well below a tenth of a second, and no garbage when one comes and goes.
/// </summary>
[MemoryDiagnoser]
public class BubblesBench
{
    private Host _host = null!;
    private BubbleID _color = null!;

    [GlobalSetup]
    public void Begin()
    {
        _host = new Host(new HostSettings { Assemblies = [typeof(Game).Assembly] });
        MasterData.Initialize();
        _ = new SceneObject("Game").Add<Game>();
        Game.Stage.StageBubbleTypeCount = MainGameStageManager.MAX_BUBBLE_TYPE_COUNT;
        Game.BubbleFactory.BuildPool();
        _color = Game.BubbleFactory.GetRandBubbleID();
    }

    [Benchmark]
    public void BuildPool()
    {
        var factory = new SceneObject("Bubbles").Add<BubbleFactory>();
        factory.BuildPool();
        factory.Object.DestroyNow();
    }

    [Benchmark]
    public void TakeAndReturn() => Game.BubbleFactory.CollectBubble(Game.BubbleFactory.BuildBubble(_color, BubbleType.Normal, null));

    [GlobalCleanup]
    public void Close() => _host.Dispose();
}
