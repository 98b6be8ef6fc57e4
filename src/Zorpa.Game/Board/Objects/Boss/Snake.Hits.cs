using System.Collections;

namespace Zorpa;

// What hurts it. A pop reaches many of its cells, and counts once.
public partial class Snake
{
    private const float TIME_ANIM_HIT = 0.5f;

    /// <summary>With less than this share of its life it is weak.</summary>
    private const float WeakShare = 0.1f;

    /// <summary>Bombs that have hurt it since the board last flowed.</summary>
    private readonly HashSet<Bubble> _bombs = [];

    /// <summary>Bubbles whose pop has. A bomb among them still goes off.</summary>
    private readonly HashSet<Bubble> _popped = [];

    /// <summary>Parts that feel a hit right now.</summary>
    private readonly HashSet<BaseAnimatingSprite> _hit = [];

    public bool IsBombAffective(Bubble bomb) => !_bombs.Contains(bomb);

    public void AddBombList(Bubble bomb) => _bombs.Add(bomb);

    public bool IsBubbleAffective(Bubble bubble) => !_popped.Contains(bubble);

    public void AddAroundPopList(IEnumerable<Bubble> bubbles) => _popped.UnionWith(bubbles);

    /// <param name="type">Of the bomb; Normal when something popped beside it.</param>
    /// <param name="triggers">Where it was hit.</param>
    /// <param name="isCounted">False when this pop has hurt it already, and only shows.</param>
    public void TakeDamage(int damage, BubbleType type, List<Bubble> triggers, bool isCounted)
    {
        if (!Game.Cycle.IsGameStatePlay() || Life == 0) return;
        if (isCounted)
        {
            if (type.IsSpecialBomb()) MoveBack();
            Life = Math.Max(0, Life - (int)MathF.Floor(SNAKE_DAMAGE_MULTIPLIER * damage));
        }
        foreach (var trigger in triggers)
        {
            if (PartAt(trigger.Pos3) is { } part) PlayHit(part);
        }
        if (Life == 0)
        {
            Die();
            return;
        }
        if ((float)Life / SNAKE_LIFE < WeakShare && _animState != AnimState.HP_LACK) Weaken();
        if (isCounted) ReportLife();
    }

    /// <summary>As if it was hit all over.</summary>
    public void TakeDamageAnimation()
    {
        foreach (var body in _bodies) PlayHit(body);
    }

    private void ForgetHits()
    {
        _bombs.Clear();
        _popped.Clear();
    }

    private void ReportLife()
    {
        Game.StageClear.Notify(Name, Life);
        Game.StageClear.NotifyUI(Name);
    }

    /// <summary>The head also feels for the cell just ahead of it.</summary>
    private BaseAnimatingSprite? PartAt(Pos3 place)
    {
        var index = _path.IndexOf(place);
        return index >= 0 && index <= _bodies.Count ? _bodies[Math.Min(index, _bodies.Count - 1)] : null;
    }

    private void PlayHit(BaseAnimatingSprite part)
    {
        if (!_hit.Add(part)) return;
        part.PlayAnimation(RandomHelper.Probability(50) ? "Hit01" : "Hit02");
        SoundManager.PlaySfx("bubble_boss_hit");
        Util.Run(Recover(part));
    }

    private IEnumerator Recover(BaseAnimatingSprite part)
    {
        yield return Util.WaitForSeconds(TIME_ANIM_HIT);
        if (_hit.Remove(part)) PlayMood(part);
    }
}
