using System.Collections;

namespace Zorpa;

// The two balls take each other's place.
public partial class Shooter : IPressed
{
    /// <summary>After so many seconds they can be swapped again.</summary>
    private const float CHANGE_ANIM_TIME = 0.3f;

    private bool _isChanging;

    public void OnPressed(Touch touch) => OnMouseDown();

    /// <summary>A tap on the shooter swaps them, when the player may touch.</summary>
    public void OnMouseDown()
    {
        if (_enableTouch) ExchangeBubble();
    }

    /// <summary>Refused while there is only one, or a special one that was put into the hands for this shot.</summary>
    public void ExchangeBubble()
    {
        if (IsChanging || Game.Cycle.IsSkillCycle() || !_nextBubble.Exists()) return;
        if (_shootBubble is not { BubbleType: BubbleType.Normal }) return;
        Game.Tell(ChoiceType.Swap);
        Util.Run(Exchange(_shootBubble, _nextBubble));
    }

    public void DoExchange()
    {
        (_shootBubble, _nextBubble) = (_nextBubble, _shootBubble);
        AttachShootBubble();
        AttachNextBubble();
    }

    private IEnumerator Exchange(Bubble shot, Bubble next)
    {
        _isChanging = true;
        try
        {
            TurnOffTouch();
            shot.AttachWithSortLayer(Object, SortingLayer.ONINGAMEUI);
            Move.MoveLinear(new MoveInfo(shot.Object, _nextBubbleHolder.Transform.Position, CHANGE_TIME));
            var way = Util.Run(Move.MoveLinearToTransform(new MoveInfoForTransfrom(next.Object, _hands.Transform, CHANGE_TIME)));
            SoundManager.PlaySfx("bubble_change_basic");
            PlayChange();
            yield return Util.WaitForSeconds(CHANGE_TIME);
            Util.Stop(way);
            DoExchange();
            TurnOnTouchIfAwaited();
            yield return Util.WaitForSeconds(CHANGE_ANIM_TIME - CHANGE_TIME);
        }
        finally
        {
            _isChanging = false;
        }
    }
}
