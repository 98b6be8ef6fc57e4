using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>
/// The bomb that the rainbow gauge sends to the board. It takes the colour of the bubble that comes to lie on it, and all
/// bubbles of that colour along.
/// </summary>
public class RainbowBubble : Bubble
{
    public const float APPEAR_TIME = 0.1f;

    /// <summary>The ring just below the bubble's own picture.</summary>
    [Authored] private Image _rainbowSpriteRenderer = null!;

    // How far its flight bends to the side, where on the way it does so, and how long it takes.
    [Authored] private float _curveOffsetMin;
    [Authored] private float _curveOffsetMax;
    [Authored] private float _curvePointMin;
    [Authored] private float _curvePointMax;
    [Authored] private float _moveTimeMin;
    [Authored] private float _moveTimeMax;

    /// <summary>Its size over the flight.</summary>
    [Authored] private Curve _scaleCurve = null!;

    public override void SetSort(string layerName) => _renderer!.DrawingLayer = _rainbowSpriteRenderer.DrawingLayer = layerName;

    public override void SetOrder(int order) => (_renderer!.Order, _rainbowSpriteRenderer.Order) = (order + 1, order);

    public override void PlayPopSound() => SoundManager.PlaySfx("sb_rainbow_pop");

    public override void PlayBurnSound() => PlayPopSound();

    public override void OnAttach(Bubble arrivedBubble, Cell cell)
    {
        ID = cell.BubbleID = arrivedBubble.ID;
        base.OnAttach(arrivedBubble, cell);
    }

    /// <summary>From the gauge to the cell, where it takes its place. The game waits for it.</summary>
    public override void Fly(Cell cell)
    {
        var moveTime = RandomHelper.Random(_moveTimeMin, _moveTimeMax) * Game.ActionTimeScale;
        Default();
        SetSort(SortingLayer.INGAMEUI);
        Transform.Position = Game.Pops.RainbowStartPos with { Z = 0 };
        DelayedAction(() => TakeOff(cell.Transform.Position, moveTime), APPEAR_TIME);
        DelayedAction(() => Land(cell), APPEAR_TIME + moveTime);
        // The game goes on even when it was taken back on its way.
        Game.Cycle.HoldPhase(this, APPEAR_TIME + moveTime);
    }

    public IEnumerator LerpScale(float moveTime)
    {
        var watch = new GameWatch();
        while (!watch.HasPassed(moveTime))
        {
            var scale = _scaleCurve.At(watch.ShareOf(moveTime));
            Transform.LocalScale = new Vector3(scale, scale, 1);
            yield return null;
        }
        Transform.LocalScale = Vector3.One;
    }

    private void TakeOff(Vector3 destination, float moveTime)
    {
        PlayAnimation(BubbleAnimation.Fly);
        Run(LerpScale(moveTime));
        SoundManager.PlaySfx("sb_rainbow");
        destination.Z = Transform.Position.Z;
        new CurvedFlight(_curvePointMin, _curvePointMax, _curveOffsetMin, _curveOffsetMax).Start(Object, destination, moveTime);
    }

    private void Land(Cell cell)
    {
        cell.Bubble = this;
        SetSort(SortingLayer.ON_BUBBLE);
        Appear();
    }
}
