/*
 * Turns queued pops into scheduled effects. DoPop drains the queue, StartPop walks the parts and
 * bubbles of each pop, and DoPopByPopTypeAndCaculateMoveTime starts what its pop type asks for.
 * TellNeighbours then lets adjacent bubbles react, which may queue further pops for the same loop.
 * They work towards _lastPopDelayTime, which PopQueue reads after DoPop returns to decide when the
 * phase ends, while results and score are counted at once and do not wait for the animations.
 */
namespace Zorpa;

public partial class PopManager
{
    /// <summary>Bombs that are hit put their own pops into the queue meanwhile, so a chain reaction runs as one.</summary>
    protected virtual void DoPop()
    {
        // StartPop only ever raises this value, so without the reset a long earlier phase would
        // also stretch this one.
        _lastPopDelayTime = 0;
        while (_popInfoList.TryDequeue(out var info)) StartPop(info);
    }

    /// <summary>Pops one bubble as its pop wants it. Gives back how many seconds that holds the phase.</summary>
    protected virtual float DoPopByPopTypeAndCaculateMoveTime(BubblePopInfo info, Bubble bubble, float delay)
    {
        var seconds = delay * Game.ActionTimeScale;
        if (info.PopType.IsCellAffectable() && bubble.Material!.IsAffectCellPop)
            Util.DelayedAction(() => bubble.ParentCell?.OnPop(), seconds);

        switch (info.PopType)
        {
            case PopType.Matching3 when info.IsSpecialMaking:
                bubble.NormalPopToMakeSpecialBomb(info.FirstPopPos3, 0);
                break;
            case PopType.Matching3 or PopType.InfluenceAroundPop or PopType.Shoot:
                bubble.NormalPop(seconds);
                break;
            case PopType.Rainbow:
                bubble.NormalPop(seconds);
                bubble.PlayRainbowEffect(seconds);
                // The light sets out POP_DELAY + 0.55 seconds before the bubble pops, to be seen
                // on its way first.
                PlayLightning(info.RainbowPos3, bubble.Pos3, seconds - Game.POP_DELAY - RAINBOW_EFFECT_TIME);
                break;
            case PopType.NoAroundPop when info.AffectedType.IsSpecialBomb():
                bubble.SpecialPop(seconds, info);
                break;
            case PopType.NoAroundPop:
                bubble.NormalPop(seconds);
                break;
            case PopType.RainbowCenter:
                bubble.PopWithoutAnim(seconds);
                break;
            case PopType.SuperBomb:
                bubble.NormalPop(seconds);
                bubble.PlaySuperBombEffect(seconds);
                PlaySuperBombLightning(info.RainbowPos3, bubble.Pos3, SUPERBOMB_EFFECT_TIME + 0.06f * RandomHelper.Random(0, 3));
                break;
        }
        return DEFAULT_MOVE_DELAY_TIME * Game.ActionTimeScale;
    }

    protected virtual void StartPop(BubblePopInfo info)
    {
        if (info.PopList is not { Count: > 0 } parts) return;
        var delay = 0f;
        foreach (var part in parts)
        {
            // Here delay is still that of the last bubble in the part before, or 0 for the first
            // part.
            if (info.IsSpecialMaking) Util.DelayedAction(() => SoundManager.PlaySfx("bubble_combine"), delay);
            // Absent ones went when it was put into the queue.
            List<Bubble> bubbles = part.BubbleList!;
            for (var i = 0; i < bubbles.Count; i++)
            {
                var bubble = bubbles[i];
                if (bubble.IsUseBaseBubbleType && bubble.ParentCell is { } cell) Game.Grid.ChangedCellList.Add(cell);
                // With a DelayTime of 0.2 and an interval of 0.05, the third bubble (i = 2) pops
                // at 0.3.
                delay = part.DelayTime + part.DelayInterval * i;
                var moveTime = DoPopByPopTypeAndCaculateMoveTime(info, bubble, delay);
                TellNeighbours(info.PopType, bubble, bubbles, delay);
                _lastPopDelayTime = Math.Max(_lastPopDelayTime, delay + moveTime);
            }
            PlayCellBombEffect(part);
            AddResults(bubbles);
            AddScore(bubbles);
        }
        // Else others would flow into the bomb's place before it is there.
        if (info.IsSpecialMaking) _lastPopDelayTime = Math.Max(_lastPopDelayTime, GetMakingDelay(info) * Game.ActionTimeScale);
        PlayBurnSpecialRegions(info);
        // Runs once per pop, not per bubble or part, at the delay of the last bubble handled.
        Util.DelayedAction(() => UpdateCombo(info), delay);
        Game.Cycle.DoAfterPopToCaster(info);
    }

    private void TellNeighbours(PopType type, Bubble popped, List<Bubble> bubbles, float delay)
    {
        if (!type.IsAroundAffectable() || popped.IsSpecialBomb() || popped.IsUseBaseBubbleType) return;
        // Bubbles of the same part are left out, since they pop anyway and must not react as
        // bystanders.
        var cells = Game.Grid.NeighborCellsWithinRange(popped.Pos3, 1)
            .Where(cell => cell.HasBubble() && !bubbles.Exists(bubble => bubble.Pos3 == cell.Pos3))
            .ToList();
        List<Bubble> neighbours = [.. cells.Select(cell => cell.Bubble!)];
        foreach (var cell in cells)
        {
            // What the one before did may have taken this one away.
            if (cell.Bubble is not { } neighbour) continue;
            neighbour.DoAroundPopped(popped, delay, type, bubbles, neighbours);
            // Marked only after its reaction: PushPopInfoByAroundPop ignores a marked bubble, so
            // marking it earlier would swallow even its first pop.
            _checkedNeighborBubbles.Add(neighbour);
        }
    }
}
