using PB.Enum;
using Zorpa.Stages;

namespace Zorpa.Tests;

/// <summary>Whatever a stage's map can name has a template that fits it, and bubbles a material.</summary>
public sealed class BoardContentTests : GameTest
{
    [Fact]
    public void Every_kind_of_cell_can_be_made() => Assert.All(
        Enum.GetValues<Cell.CellType>(), type => Assert.Equal(type, QuentaResources.Cell(type)?.Type));

    [Fact]
    public void Every_stage_has_a_map_that_can_be_played()
    {
        var content = new Backend.ServerSettings().Content;
        var number = 3;
        for (; content($"stages/main/{number}") is { } drawing; number++)
            PBParser.ToQuentaStage(StageMap.Write(Stage.Read(PBStageType.Main, number, drawing))).Check();
        Assert.InRange(number, 4, int.MaxValue);
    }

    [Fact]
    public void Every_friend_has_a_bubble_that_bears_its_name() => Assert.All(
        CharacterManager.GetBubbleBallIds(), name => Assert.Equal(name, QuentaResources.Bubble(name)?.Name));

    [Fact]
    public void Every_special_kind_has_a_bubble_and_a_material_of_that_kind() => Assert.All(
        Enum.GetValues<BubbleType>().Where(type => type.IsSpecialBomb() || QuentaResources.BubbleMaterial(type) is not null), type =>
        {
            Assert.Equal(type, QuentaResources.BubbleMaterial(type)?.SpecialbubbleType);
            if (type != BubbleType.Normal) Assert.Equal(type, QuentaResources.SpecialBubble($"{type}")?.BubbleType);
        });
}
