/*
 * Constants for callers that name a layer, as SetLayer asks; the three stage values carry an
 * underscore that their names lack.
 */
namespace Zorpa;

/// <summary>Layers of scene objects.</summary>
public static class LayerString
{
    public const string Map = "Map";
    public const string StageStatic = "Stage_Static";
    public const string StageDynamic = "Stage_Dynamic";
    public const string StageControl = "Stage_Control";
    public const string Skill = "Skill";
    public const string Gacha = "Gacha";
    public const string Character = "Character";
}
