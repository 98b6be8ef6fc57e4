namespace Zorpa;

/// <summary>Why bubbles pop, which decides what the pop reaches besides them.</summary>
public enum PopType
{
    [CellAffectable(true), AroundAffectable(true)] Matching3,
    [CellAffectable(true), AroundAffectable(true)] InfluenceAroundPop,
    [CellAffectable(true), AroundAffectable(true)] Rainbow,
    [CellAffectable(true), AroundAffectable(false)] NoAroundPop,
    [CellAffectable(false), AroundAffectable(false)] Shoot,
    [CellAffectable(true), AroundAffectable(true)] RainbowCenter,
    [CellAffectable(true), AroundAffectable(true)] SuperBomb,
}
