namespace Zorpa;

/// <summary>Only skills make it.</summary>
public class MediumBombBubble() : BombBubble("bs_midiumbomb_pop", EffectIdentifier.MEDIUMBOMB_POP_EFFECT);
