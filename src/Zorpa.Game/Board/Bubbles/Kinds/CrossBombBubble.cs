namespace Zorpa;

/// <summary>Clears all three lines that cross in its cell.</summary>
public class CrossBombBubble() : BombBubble("sb_5bomb_pop", EffectIdentifier.CROSSBOMB_POP_EFFECT);
