namespace Zorpa;

public partial class PopManager
{
    private const float FlightTime = 0.7f;

    /// <summary>So much earlier a cell lights up than the bomb sweeps it.</summary>
    private const float CellBombLead = 0.3f;

    /// <summary>Lights up a cell that a skill aims at, and goes out after so many seconds.</summary>
    public void PlayCellBombEffectForSkill(Pos3 pos, float time)
    {
        var effect = PlaceCellBombEffect(pos);
        effect.SimulateNCollect(time + 0.2f);
        Util.DelayedAction(() => effect.Object.Find<Animator>()?.Play("Disappear"), time);
    }

    /// <summary>The same until the caller gives the effect back.</summary>
    public EffectIdentifier PlayCellBombEffectForSkill(Pos3 pos)
    {
        var effect = PlaceCellBombEffect(pos);
        effect.Simulate();
        return effect;
    }

    /// <summary>Lets light fly from one cell to another.</summary>
    public static void PlayTrail(string name, Pos3 from, Pos3 to, float delay) => Util.DelayedAction(() =>
    {
        if (EffectFactory.Instance.InstantiateEffect<TrailEffectIdentifier>(name) is not { } effect) return;
        effect.SetTime(FlightTime);
        effect.SetEffectPos(Game.Grid.PlaceOf(from), Game.Grid.PlaceOf(to));
        effect.SimulateNCollect(Game.ActionTimeScale);
    }, delay);

    private static EffectIdentifier PlaceCellBombEffect(Pos3 pos)
    {
        SoundManager.PlaySfx("sk_bubble_select");
        var effect = EffectFactory.Instance.InstantiateEffect(EffectIdentifier.CELL_BOMB_EFFECT);
        effect.SetPosition(Game.Grid.PlaceOf(pos));
        effect.SetSortingLayer("OnInGameUI", 30);
        return effect;
    }

    private static void PlayLightning(Pos3 from, Pos3 to, float delay) => PlayTrail(EffectIdentifier.RAINBOW_TRAIL, from, to, delay);

    private static void PlaySuperBombLightning(Pos3 from, Pos3 to, float delay) =>
        PlayTrail(EffectIdentifier.SUPERBOMB_TRAIL, from, to, delay);

    /// <summary>The cells light up just before the bomb sweeps them.</summary>
    private static void PlayCellBombEffect(BubblePopSubInfo part)
    {
        if (part.SpecialRegionPos3List is not { Count: > 0 } places) return;
        Util.DelayedAction(() =>
        {
            foreach (var place in places)
            {
                if (Burn(EffectIdentifier.CELL_BOMB_EFFECT, place, CELL_BOMB_COLLECT_WAIT_TIME) is { } effect)
                    effect.SetSortingLayer("OnBubble2", -800);
            }
        }, Math.Max(0, part.DelayTime - CellBombLead));
    }

    private static void PlayBurnSpecialRegions(BubblePopInfo info)
    {
        foreach (var part in info.PopList!)
        {
            if (part.SpecialRegionPos3List is not { Count: > 0 } places) continue;
            Util.DelayedAction(() =>
            {
                foreach (var place in places) Burn(EffectIdentifier.BURN_EFFECT, place, COLLECT_WAIT_TIME);
            }, part.DelayTime);
        }
    }

    /// <summary>Null where there is no cell, or one that shows no fire.</summary>
    private static EffectIdentifier? Burn(string name, Pos3 place, float seconds)
    {
        if (Game.Grid.GetCell(place) is not { } cell || !cell.IsBurnPlayable()) return null;
        var effect = EffectFactory.Instance.InstantiateEffect(name);
        effect.SetPosition(cell.Transform.Position);
        effect.SimulateNCollect(seconds);
        return effect;
    }
}
