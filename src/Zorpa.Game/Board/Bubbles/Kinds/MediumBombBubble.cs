namespace Zorpa;

/// <summary>A bomb that only skills make.</summary>
public class MediumBombBubble() : BombBubble("bs_midiumbomb_pop", EffectIdentifier.MEDIUMBOMB_POP_EFFECT);
