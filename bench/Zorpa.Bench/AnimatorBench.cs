/*
 * Measures one host step for 150 animated figures, followed by a read of the matrix of each of
 * their parts. Setup parses the clips once, lets the figures share them, and runs 60 steps so that
 * the measurement begins in mid-movement. The two values of the parameter contrast a looping clip
 * of many tracks with one that has a single key.
 */
using BenchmarkDotNet.Attributes;

namespace Zorpa.Bench;

/// <summary>A full stage or town: 150 figures of ten parts each that breathe and wave. Wanted: under 150 µs, without garbage.</summary>
[MemoryDiagnoser]
public class AnimatorBench
{
    private const string Clips = """
        <clips name="figure">
          <clip name="Idle" length="1.6" loop="true">
            <scaleX of="body head" keys="0:1 0.8:0.98 1.6:1" ease="smooth"/>
            <scaleY of="body head" keys="0:1 0.8:1.04 1.6:1" ease="smooth"/>
            <move of="head" keys="0:0,0 0.9:0,3 1.6:0,0" ease="smooth"/>
            <turn of="arm_front arm_back" keys="0:0 0.4:-4 0.8:-6 1.2:-3 1.6:0" ease="smooth"/>
            <turn of="head/crest" keys="0:0 0.5:5 1.1:-5 1.6:0" ease="inOutSine"/>
            <show of="head/eyes_closed" keys="0:false 1.2:true 1.3:false"/>
          </clip>
          <clip name="Hold" length="0.1"><turn of="body" keys="0:5"/></clip>
        </clips>
        """;

    /// <summary>
    /// Filled in setup with 150 times ten transforms, so the measured loop needs no search through
    /// the scene.
    /// </summary>
    private readonly List<Transform> _parts = [];
    private Host _host = null!;

    [Params("Idle", "Hold")] public string State { get; set; } = "Idle";

    [GlobalSetup]
    public void Fill()
    {
        _host = new Host(new HostSettings());
        var clips = ClipSet.Read(new AssetFile("figure", "figure.xml", () => new MemoryStream(System.Text.Encoding.UTF8.GetBytes(Clips))));
        for (var i = 0; i < 150; i++)
        {
            var figure = new SceneObject("figure");
            // The head has to be there before the second loop, which hangs four more parts below
            // it. That nesting is what paths such as "head/crest" in the clips refer to.
            foreach (var name in new[] { "leg_left", "leg_right", "arm_back", "body", "arm_front", "head" }) Part(name, figure);
            foreach (var name in new[] { "crest", "eyes", "eyes_closed", "mouth" }) Part(name, figure.At("head")!);
            var animator = figure.Add<Animator>();
            animator.Clips = clips;
            // Start values run from 0 to 149/150, so the figures are spread over the clip and
            // don't reach their keys in the same step.
            animator.Play(State, at: i / 150f);
        }
        _host.Step(60);
    }

    [Benchmark]
    public void Step()
    {
        _host.Step();
        // As drawing does; only what somebody looks at has to hear of later moves.
        foreach (var part in _parts) _ = part.Matrix;
    }

    private void Part(string name, SceneObject parent)
    {
        var part = new SceneObject(name, parent);
        part.Add<Image>();
        _parts.Add(part.Transform);
    }
}
