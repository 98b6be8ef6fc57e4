using System.Collections;

namespace Zorpa;

// Large matches melt into bombs.
public partial class PopManager
{
    private const string AppearEffect = "Ingame_Bomb_AppearFX";

    /// <summary>Whether the match becomes a bomb. If so, that is on its way, and the match knows where its bubbles meet.</summary>
    protected bool BuildSpecialBubbleInfoByPattern(ref BubblePopInfo info)
    {
        if (info.PopType != PopType.Matching3) return false;
        var bubbles = info.AllBubbles;
        var type = FindSpecialBubbleTypeByPattern(bubbles);
        if (type == BubbleType.Normal || bubbles.Find(bubble => bubble.BubbleType == BubbleType.Normal) is not { } plain) return false;

        // What lies over a friend stays where it is, and a bomb would bury it.
        var first = info.FirstPopPos3;
        if (bubbles.Exists(bubble => bubble.Pos3 == first && bubble.BubbleType != BubbleType.Normal)) info.FirstPopPos3 = plain.Pos3;
        Util.Run(BuildSpecialBubbles(new SpeicalBubbleInfo(info.FirstPopPos3, type, info.BubbleHash), GetMakingDelay(info)));
        return true;
    }

    protected IEnumerator BuildSpecialBubbles(SpeicalBubbleInfo info, float delay)
    {
        yield return Util.WaitForSeconds(delay * Game.ActionTimeScale);
        if (FindFreeCell(info.Pos3) is not { } cell) yield break;
        var bomb = Game.BubbleFactory.BuildBubble(info.BubbleHash, info.BubbleType, null);
        cell.Bubble = bomb;
        bomb.Appear();
        var flash = EffectFactory.Instance.InstantiateEffect(AppearEffect);
        flash.SetPosition(cell.Transform.Position);
        flash.SimulateNCollect(Bubble.POP_EFFECT_PLAY_TIME);
        // It turns with every turn, but not yet with this one.
        if (info.BubbleType == BubbleType.LineBomb) bomb.Turn--;
        if (MakingSound(info.BubbleType) is { } sound) SoundManager.PlaySfx(sound);
    }

    /// <summary>Seconds until the last bubbles have met.</summary>
    private static float GetMakingDelay(BubblePopInfo info) => info.PopList!.Max(part => part.DelayTime) + Bubble.SPECIAL_MAKE_MOVE_TIME;

    /// <summary>The nearest cell where a bomb takes nothing away but a friend; nearly always the very one.</summary>
    private static Cell? FindFreeCell(Pos3 place) => Game.Grid.AllCells
        .FindAll(cell => cell.IsAttachable() && cell.GetBubbles().TrueForAll(bubble => bubble.BubbleType == BubbleType.Normal))
        .MinBy(cell => Pos3.Distance(cell.Pos3, place));

    private static string? MakingSound(BubbleType type) => type switch
    {
        BubbleType.MiniBomb => "sb_4bomb",
        BubbleType.LineBomb => "sb_5bomb",
        BubbleType.BigBomb => "sb_6bomb",
        BubbleType.MegaBomb => "sb_7bomb",
        _ => null,
    };
}
