/*
 * Checks effects that pick objects by their Layer, which is set apart from the DrawingLayer used
 * for stacking.
 */
namespace Zorpa.Engine.Tests;

public sealed class LayerEffectTests : DrawingTest
{
    private const string Chosen = "Chosen";

    [Fact]
    public void A_glow_shines_around_its_layer_alone_and_leaves_the_objects_as_they_are()
    {
        Square(Red).Object.Layer = Chosen;
        Square(Blue, 10).Transform.LocalPosition = new(0.4f, 0.4f, 0);
        var glow = new SceneObject("Glow").Add<GradientGlow>();
        (glow.TargetLayer, glow.OutlineColour, glow.OutlineSize) = (Chosen, Green, 6);
        // Red ends at 20 and the glow at 26, so 22 is green. The point (32, 40) is 3 from blue,
        // which is not in the layer and gets no glow.
        Assert.Equal(("red", "green", "blue", "nothing"), (Seen(), Seen(22), Seen(40, 40), Seen(32, 40)));
        glow.IsEnabled = false;
        Assert.Equal("nothing", Seen(22));
    }

    [Fact]
    public void Reversed_colours_are_seen_in_front_of_everything()
    {
        Square(Red).Object.Layer = Chosen;
        Square(Blue, 60);
        new SceneObject("Reversal").Add<Reversal>().TargetLayer = Chosen;
        // Blue comes later and would hide red, yet the reversed red shows as green+blue.
        Assert.Equal(("green+blue", "blue", "nothing"), (Seen(), Seen(25), Seen(40)));
    }
}
