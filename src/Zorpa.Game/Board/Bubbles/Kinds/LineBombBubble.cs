namespace Zorpa;

/// <summary>Made of five; clears a line, and turns to the next one each turn.</summary>
public class LineBombBubble() : BombBubble("sb_5bomb_pop", EffectIdentifier.LINEBOMB_POP_EFFECT);
