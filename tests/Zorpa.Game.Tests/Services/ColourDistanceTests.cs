/*
 * Checks the distance between two characters' bubble colours, which are looked up in the templates
 * named after their ids.
 */
namespace Zorpa.Tests;

public sealed class ColourDistanceTests : ResourceTest
{
    /// <summary>
    /// A channel of 0 can't serve as a divisor, yet the distance stays finite: 3 × 254 = 762
    /// between red and yellow, and 0 between black and black.
    /// </summary>
    [Theory]
    [InlineData("#3366CC", "#666666", 4)]
    [InlineData("#000000", "#000000", 0)]
    [InlineData("#FF0000", "#FFFF00", 3 * 254)]
    public void Colours_differ_by_the_ratios_of_their_channels_and_black_has_an_end(string one, string other, float distance)
    {
        BuiltIn("bubbles", ("one_Bubble", Bubble(one)), ("other_Bubble", Bubble(other)));
        Assert.Equal(distance, CharacterManager.GetColorDistanceBetweenChIds("one", "other"), 0.001f);

        static string Bubble(string colour) => $"<template name='Bubble'><Bubble bubbleColor='{colour}'/></template>";
    }
}
