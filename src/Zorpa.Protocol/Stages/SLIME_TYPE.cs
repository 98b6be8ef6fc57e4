namespace Zorpa;

/// <summary>The shapes in which slimes lie. Their goals and templates bear these names.</summary>
public enum SLIME_TYPE { Slime_TRIANGLE_2, Slime_TRIANGLE_3, Slime_RECT_UP_1x2, Slime_RECT_VARIANT_2x3 }
