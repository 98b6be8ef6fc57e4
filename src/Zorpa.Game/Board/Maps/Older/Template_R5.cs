/*
 * Groups units with a direction and paths, of which QuentaStage_R5 converts only the units.
 */
namespace Zorpa;

public sealed class Template_R5
{
    public Template.Direction CurrentDirection { get; set; }

    public List<Unit_R5> Units { get; set; } = [];

    public List<List<Pos3>> CellPaths { get; set; } = [];
}
