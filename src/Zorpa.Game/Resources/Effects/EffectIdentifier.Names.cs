/*
 * Holds the names by which effects are pooled and looked up in the content. EffectFactory uses the
 * name as the pool's key, and its Create passes the same name to QuentaResources. When an effect
 * is collected, the key is worked out again from its object's name without "(Clone)", so the two
 * have to agree for it to return to the pool it came from. A name without an effect gives a
 * MissingEffect and one warning.
 */
namespace Zorpa;

// The effects that the game asks for by name.
public partial class EffectIdentifier
{
    public const string HOME_ADD_CHURROS = "FX_Trail_Churros";
    public const string HOME_ADD_COIN = "FX_Trail_Coin";
    public const string HOME_ADD_RUBY = "FX_Trail_Ruby";
    public const string FX_SNS_LOADING = "FX_SNSLoading";
    public const string FX_HOME_NEWEPISODE = "FX_Home_NewEpisode";
    public const string RAINBOW_TRAIL = "Ingame_RainbowTrail";
    public const string BURN_EFFECT = "Ingame_Bubble_BurnFX";

    /// <summary>With "_" and a <see cref="MissionTrailColor"/> it has the colour of the bubble.</summary>
    public const string POP_EFFECT = "Ingame_Bubble_PopFX";

    public const string RAINBOW_POP_EFFECT = "Ingame_RainbowBomb_PopFX";
    public const string COIN_EFFECT = "Ingame_CoinFX";
    public const string INK_EFFECT = "InkEffect";
    public const string PLUS_EFFECT = "Ingame_Plus_ArriveFX";
    public const string CANDY_EFFECT = "Ingame_Candybox_PopFX";
    public const string JELLY_EFFECT = "Ingame_Jelly_ReachFX";
    public const string CELL_BOMB_EFFECT = "CellSelect_Bomb";
    public const string MISSION_TRAIL = "Ingame_MissionTrail";
    public const string SHOT_TRAIL = "Ingame_ShotTrail";
    public const string FX_APPEAR_S = "FX_Appear_S";
    public const string FX_APPEAR_M = "FX_Appear_M";
    public const string FX_APPEAR_L = "FX_Appear_L";
    public const string FX_KEY_TRAIL = "FX_Key_Trail";
    public const string CELL_SELECT = "CellSelect_Special";
    public const string CLEAR_TRAIL_EFFECT_NAME = "Ingame_ClearBonus_Trail";
    public const string CLEAR_FX_EFFECT_NAME = "Ingame_ClearBonus_FX";
    /// <summary>
    /// Ten of these are made in advance through the factory's list of pooled effects; a larger
    /// burst makes the rest one by one.
    /// </summary>
    public const string MINIBOMB_POP_EFFECT = "Ingame_MiniBomb_PopFX";
    public const string LINEBOMB_POP_EFFECT = "Ingame_LineBomb_PopFX";
    public const string BIGBOMB_POP_EFFECT = "Ingame_BigBomb_PopFX";
    public const string MEGABOMB_POP_EFFECT = "Ingame_MegaBomb_PopFX";
    /// <summary>
    /// Ends in "Fx", not "FX". Pool keys are compared with regard to case, so the two spellings
    /// would be different effects.
    /// </summary>
    public const string MEDIUMBOMB_POP_EFFECT = "Ingame_MediumBomb_PopFx";
    public const string CROSSBOMB_POP_EFFECT = "Ingame_CrossBomb_PopFX";
    public const string SUPERBOMB_POP_EFFECT = "Ingame_SuperBomb_PopFX";
    public const string SUPERBOMB_TRAIL = "Ingame_SuperBombTrail";
    public const string BINGO_TRAIL = "Ingame_BingoTrail";
}
