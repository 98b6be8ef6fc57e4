/*
 * Makes a bubble an animating sprite, with no members here.
 */
namespace Zorpa;

[Later("bubbles")]
public class Bubble : BaseAnimatingSprite;
