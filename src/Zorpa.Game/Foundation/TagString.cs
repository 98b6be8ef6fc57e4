/*
 * Holds tags as constants, so that code setting and comparing them shares one spelling.
 */
namespace Zorpa;

/// <summary>Tags of scene objects.</summary>
public static class TagString
{
    public const string Bubble = "Bubble";
    public const string Character = "Character";
    public const string Mission = "Mission";
    public const string Skill = "Skill";
    public const string UI = "UI";
}
