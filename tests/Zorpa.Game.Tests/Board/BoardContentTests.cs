/*
 * Goes through cell types, stage maps, friends and special bubbles, and asks QuentaResources or
 * the map parser for each. A missing template gives null, which differs from the expected type or
 * name and so fails.
 */
using PB.Enum;
using Zorpa.Stages;

namespace Zorpa.Tests;

/// <summary>Whatever a stage's map can name has a template that fits it, and bubbles a material.</summary>
public sealed class BoardContentTests : GameTest
{
    [Fact]
    public void Every_kind_of_cell_can_be_made() => Assert.All(
        Enum.GetValues<Cell.CellType>(), type => Assert.Equal(type, QuentaResources.Cell(type)?.Type));

    [Theory]
    [InlineData(PBStageType.Main, 3)]
    [InlineData(PBStageType.Extra, 1)]
    [InlineData(PBStageType.Gostop, 1)]
    [InlineData(PBStageType.Limit, 1)]
    public void Every_stage_has_a_map_that_can_be_played(PBStageType type, int first)
    {
        var content = new Backend.ServerSettings().Content;
        var number = first;
        // Maps are numbered without gaps: the walk ends at the first number that has no drawing,
        // so a map behind a gap would go unchecked.
        for (; content($"stages/{type}/{number}".ToLowerInvariant()) is { } drawing; number++)
            PBParser.ToQuentaStage(StageMap.Write(Stage.Read(type, number, drawing))).Check();
        // Without a first map the loop would check nothing and pass.
        Assert.NotEqual(first, number);
    }

    [Fact]
    public void Every_friend_has_a_bubble_that_bears_its_name() => Assert.All(
        CharacterManager.GetBubbleBallIds(), name => Assert.Equal(name, QuentaResources.Bubble(name)?.Name));

    [Fact]
    public void Every_special_kind_has_a_bubble_and_a_material_of_that_kind() => Assert.All(
        Enum.GetValues<BubbleType>().Where(type => type.IsSpecialBomb() || QuentaResources.BubbleMaterial(type) is not null), type =>
        {
            // A bomb without a material fails here, while other kinds without one were filtered
            // out before. Normal has a material but needs no special bubble.
            Assert.Equal(type, QuentaResources.BubbleMaterial(type)?.SpecialbubbleType);
            if (type != BubbleType.Normal) Assert.Equal(type, QuentaResources.SpecialBubble($"{type}")?.BubbleType);
        });
}
