/*
 * Puts the gauge under a canvas, sets counts and steps the host to watch the slider, spark and
 * glow change over time. A count of 120 is full, so 60 ends at 0.5 and 40 at a third. The
 * constructor sets up camera and canvas first and finds the parts that the tests read.
 */
namespace Zorpa.Tests;

public sealed class RainbowBombGaugeTests : GameTest
{
    private readonly RainbowBombGauge _gauge;
    private readonly Slider _slider;
    private readonly SceneObject _spark;
    private readonly SceneObject _glow;

    public RainbowBombGaugeTests()
    {
        new SceneObject("Camera").Add<Camera>();
        var canvas = new SceneObject("Canvas").Add<Canvas>().Object;
        var bar = QuentaResources.UI<RainbowBombGauge>()!;
        bar.SetParent(canvas, keepWorld: false);
        (_gauge, _slider) = (bar.Need<RainbowBombGauge>(), bar.Find<Slider>()!);
        (_spark, _glow) = (bar.FindNamed("Spark", withInactive: true)!, bar.FindNamed("Glow", withInactive: true)!);
        Host.Step();
    }

    [Fact]
    public void It_follows_the_count_with_a_spark_at_its_edge()
    {
        _gauge.SetToGauge(60);
        Host.Step(4);
        Assert.False(_spark.IsActive);
        Host.Step(15);
        Assert.Equal(0.5f, _slider.Value);
        Assert.True(_spark.IsActiveInTree);
        Assert.Equal("Default", _gauge.Object.Need<Animator>().State);

        _gauge.SetToGauge(40);
        Host.Step(5);
        // After five steps it must be between 0.5 and a third, which shows that it glides and does
        // not jump.
        Assert.InRange(_slider.Value, 0.35f, 0.48f);
        Host.Step(15);
        Assert.Equal(40f / 120, _slider.Value);

        // The game's end stops it where it is.
        _gauge.SetToGauge(120);
        Host.Step(5);
        _gauge.OnGameWin();
        // Thirty steps would be enough to fill it, so a value below 0.7 shows that the win stopped
        // it.
        Host.Step(30);
        Assert.InRange(_slider.Value, 0.4f, 0.7f);
    }

    [Fact]
    public void Full_it_glows_until_it_has_sent_its_rainbows()
    {
        _gauge.SetToGauge(120);
        Host.Step(20);
        Assert.Equal(1, _slider.Value);
        Assert.True(_glow.IsActive);

        _gauge.PlayFullEffect();
        Host.Step(32);
        // The count is emptied along with the slider, so the next 60 starts from nothing and again
        // ends at 0.5.
        Assert.Equal((0, 0), (_slider.Value, _gauge.CurrentCount));
        Assert.False(_glow.IsActive || _spark.IsActive);

        _gauge.SetToGauge(60);
        Host.Step(20);
        Assert.Equal(0.5f, _slider.Value);
    }
}
