using System.Numerics;
using System.Diagnostics;

namespace Zorpa.Tests;

public sealed class WalkingTests : GameTest
{
    [Fact]
    public void Debug()
    {
        WalkersShow.Open(Host, 45);
        var all = Home.Characters!.GetAllHomeCharacters();
        var text = new StringWriter();
        text.WriteLine($"{all.Count} of {MasterData.GetAllCharacters().Count}");
        foreach (var one in all) text.WriteLine($"{one.Object.Name} {one.GetNavId()} {one.Transform.Position} {one.Object.IsActiveInTree} {one.Transform.WorldScale}");
        var counts = new Dictionary<string, int>();
        var watch = new Stopwatch();
        long bytes = 0;
        for (var i = 0; i < 60 * 180; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            watch.Start();
            Host.Step();
            watch.Stop();
            bytes += GC.GetAllocatedBytesForCurrentThread() - before;
            if (i % 60 == 0)
                foreach (var one in all)
                {
                    var key = one.IsMoving ? "moving" : "standing " + one.IsCurrentAnimationName("Walk");
                    counts[key] = counts.GetValueOrDefault(key) + 1;
                }
        }
        foreach (var (key, count) in counts) text.WriteLine($"{key} {count / 180f}");
        text.WriteLine($"{watch.Elapsed.TotalMilliseconds / 60 / 180} ms a step, {bytes / 60 / 180} bytes");
        foreach (var one in all) text.WriteLine($"{one.Object.Name} {one.GetNavId()} {one.Transform.Position}");
        watch.Restart();
        PolyNav2D.Instance.GenerateMap();
        text.WriteLine($"map {watch.Elapsed.TotalMilliseconds} ms");
        text.WriteLine(string.Join('\n', Logged));
        File.WriteAllText("/tmp/paths/debug.txt", text.ToString());
    }
}
