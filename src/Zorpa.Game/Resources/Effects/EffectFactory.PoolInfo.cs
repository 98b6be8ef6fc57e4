/*
 * Lists the effects that EffectFactory.OnCreated makes in advance, passing each name and count to
 * Ready. Ready adds only as many as the pool lacks, so a repeated name raises it to the larger
 * count, not the sum. Other effects are made one at a time when Pop finds none waiting.
 */
namespace Zorpa;

public sealed partial class EffectFactory
{
    /// <summary>Made before the first stage needs them: what appears many times at once.</summary>
    private readonly PoolInfo[] _pooledEffects =
    [
        new(EffectIdentifier.RAINBOW_TRAIL, 20),
        new(EffectIdentifier.BURN_EFFECT, 20),
        new(EffectIdentifier.CELL_BOMB_EFFECT, 20),
        PopOf(MissionTrailColor.Blue),
        PopOf(MissionTrailColor.Brown),
        PopOf(MissionTrailColor.Red),
        PopOf(MissionTrailColor.White),
        PopOf(MissionTrailColor.Yellow),
        PopOf(MissionTrailColor.Gray),
        PopOf(MissionTrailColor.Pink),
        PopOf(MissionTrailColor.Purple),
        new(EffectIdentifier.COIN_EFFECT, 20),
        new(EffectIdentifier.MINIBOMB_POP_EFFECT, 10),
        new(EffectIdentifier.LINEBOMB_POP_EFFECT, 10),
        new(EffectIdentifier.BIGBOMB_POP_EFFECT, 3),
        new(EffectIdentifier.MEGABOMB_POP_EFFECT, 3),
    ];

    /// <summary>
    /// Blue gives "Ingame_Bubble_PopFX_Blue": the enum member's name becomes part of the pool key,
    /// so renaming a colour changes which effect is looked up.
    /// </summary>
    private static PoolInfo PopOf(MissionTrailColor colour) => new($"{EffectIdentifier.POP_EFFECT}_{colour}", 10);

    public readonly record struct PoolInfo(string Name, int PoolCount);
}
