namespace Zorpa;

/// <summary>Made of six; reaches two rings of cells.</summary>
public class BigBombBubble() : BombBubble("sb_6bomb_pop", EffectIdentifier.BIGBOMB_POP_EFFECT);
