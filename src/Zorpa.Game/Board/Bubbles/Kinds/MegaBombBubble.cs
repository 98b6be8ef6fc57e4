namespace Zorpa;

/// <summary>Made of seven or more; reaches three rings of cells.</summary>
public class MegaBombBubble() : BombBubble("sb_7bomb_pop", EffectIdentifier.MEGABOMB_POP_EFFECT);
