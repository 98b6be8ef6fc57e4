/*
 * Names drawing layers as constants, so code that sets a layer shares one spelling with the layer
 * list. The order of the constants decides nothing about drawing. A text changed here has to
 * change in the list too.
 */
namespace Zorpa;

/// <summary>The drawing layers that code names; content/drawing_layers.txt has them all, in their order.</summary>
public static class SortingLayer
{
    public const string BG = "BG";
    public const string DEFAULT = "Default";
    public const string STAGE = "Stage";
    public const string SHOOTER = "Shooter";
    public const string RESERVER = "Reserver";
    public const string OVER_CELL = "OverCell";
    public const string BUBBLE = "Bubble";
    public const string ON_BUBBLE = "OnBubble";
    public const string ON_BUBBLE_2 = "OnBubble2";
    public const string COVER = "Cover";
    public const string TUTORIAL = "Tutorial";
    public const string TUTORIAL_BUBBLE = "TutorialBubble";
    public const string TUTORIAL_COVER = "TutorialCover";
    /// <summary>
    /// The text ends in Scene, which the constant's name does not show, so a search for the layer
    /// has to use the text.
    /// </summary>
    public const string SKILL_PREVIEW = "SkillPreviewScene";
    public const string EFFECT = "Effect";
    public const string EFFECT_2 = "Effect2";
    public const string EFFECT_3 = "Effect3";
    public const string INGAMEUI = "InGameUI";
    public const string ONINGAMEUI = "OnInGameUI";
    public const string UI = "UI";
    public const string ON_UI = "OnUI";
    public const string TOUCH = "Touch";
}
