namespace Zorpa;

/// <summary>Takes every friend on the board. Lightning shows it, so it has no explosion of its own.</summary>
public class SuperBombBubble() : BombBubble("bs_superbomb_pop");
