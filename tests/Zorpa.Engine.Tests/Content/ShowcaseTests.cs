/*
 * Opens a single template in the Showcase and looks at two pixels, one that the red shape must
 * cover and one beside it. The dot is small and lies away from the origin, yet must be found at
 * 320,568, while the corner keeps its place at the top left, where 20,20 is the middle of its 40
 * by 40.
 */
namespace Zorpa.Engine.Tests;

public sealed class ShowcaseTests : ContentTests
{
    [Theory]
    [InlineData("dot", 320, 568, 320, 60)]
    [InlineData("UI/Corner", 20, 20, 320, 568)]
    public void One_thing_alone_is_easy_to_see(string name, int onX, int onY, int besideX, int besideY)
    {
        Write(
            """<template name="Dot" position="30,-20,5"><object name="Part" position="1,1"><Shape size="4,4" fill="#FF0000"/></object></template>""",
            """<template name="Corner" rect="topleft 0,0 40,40"><Shape fill="#FF0000"/></template>""");
        Showcase.Open(Host, name);
        var picture = Host.Picture();
        Assert.Equal(new Colour(1, 0, 0), picture[onX, onY]);
        Assert.NotEqual(new Colour(1, 0, 0), picture[besideX, besideY]);
        Assert.Empty(Logged);
    }
}
