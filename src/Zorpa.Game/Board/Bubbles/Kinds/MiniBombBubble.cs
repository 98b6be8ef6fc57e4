namespace Zorpa;

/// <summary>Made of four bubbles; takes its neighbours along.</summary>
public class MiniBombBubble() : BombBubble("sb_4bomb_pop", EffectIdentifier.MINIBOMB_POP_EFFECT);
