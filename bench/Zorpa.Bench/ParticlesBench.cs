using System.Numerics;
using BenchmarkDotNet.Attributes;

namespace Zorpa.Bench;

/// <summary>
/// 500 particles in the air, ten pops' worth and a cheer. Wanted: a step far below 0.3 ms without garbage, and a
/// picture that takes hardly longer than one without them.
/// </summary>
public class ParticlesBench : PictureBench
{
    private const int Size = 640;

    [Params(0, 500)] public int Count { get; set; }

    /// <summary>Slow machines draw fewer of them.</summary>
    [Params(0, 2)] public int Level { get; set; }

    protected override Host Open()
    {
        var host = new Host(new HostSettings { ScreenSize = new Vector2(Size) });
        host.Painter.Quality = Quality.Levels[Level];
        new SceneObject("Camera").Add<Camera>().Size = Size / 200f;
        var sprite = new Picture(16, 16) { [8, 8] = Colour.White }.ToSprite("dot");
        for (var i = 0; i < 10; i++)
        {
            var particles = new SceneObject("emitter").Add<Particles>();
            particles.Sprites = [sprite];
            (particles.Rate, particles.IsLooping, particles.IsFree) = (Count / 10, true, true);
            (particles.Life, particles.Speed, particles.Swirl) = (new NumberRange(0.5f, 1.5f), new NumberRange(50, 300), 5);
            (particles.Drag, particles.Gravity) = (1, 50);
            (particles.ScaleOverLife, particles.AlphaOverLife) = (new Curve((0, 0), (0.3f, 1), (1, 0)), new Curve((0, 1), (1, 0)));
        }
        host.Step(120);
        return host;
    }
}
