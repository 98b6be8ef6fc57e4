/*
 * Redraws the path from the path-walker's cell, if there is one.
 */
namespace Zorpa;

public class DrawPackManPath : SkillPreviewComponent
{
    protected override void Act()
    {
        if (Eater is { } eater) Board?.RedrawEaterPath(eater.Pos3);
    }
}
