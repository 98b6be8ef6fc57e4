/*
 * Scatters a hidden coin around its place, then after a random wait flies it along a curve to the
 * counter and adds one to the bonus. Initialize comes before Move, once the coin has been placed.
 * Both random times are drawn on first reading, so a caller can add them up beforehand.
 */
using System.Numerics;

namespace Zorpa;

/// <summary>A coin that flies to the counter after a stage is won.</summary>
public class ClearCoin : Component
{
    public const float DESTROY_DELAY = 0.05f;
    public const float DESTINATION_OFFSET = 0.2f;

    [Authored] protected float _startOffsetX;
    [Authored] protected float _startOffsetY;
    [Authored] protected float _startDelay;
    [Authored] protected float _curveOffsetMin;
    [Authored] protected float _curveOffsetMax;
    [Authored] protected float _curvePointMin;
    [Authored] protected float _curvePointMax;
    [Authored] protected float _moveTimeMin;
    [Authored] protected float _moveTimeMax;

    /// <summary>Its size over the flight.</summary>
    [Authored] protected Curve _scaleCurve = null!;

    /// <summary>
    /// Zero means not drawn yet, for this and the start time.
    /// </summary>
    private float _moveTime;
    private float _startTime;

    /// <summary>Seconds of its flight. Each coin draws them once and keeps them.</summary>
    public float MoveTime => _moveTime == 0 ? _moveTime = RandomHelper.Random(_moveTimeMin, _moveTimeMax) : _moveTime;

    /// <summary>Seconds until it starts.</summary>
    public float StartTime => _startTime == 0 ? _startTime = RandomHelper.Random(0, _startDelay) : _startTime;

    /// <summary>Hides it, a little beside its place.</summary>
    public void Initialize()
    {
        // Adds to the present position, so a second call without placing the coin again would
        // shift it further.
        Transform.Position += new Vector3(Within(_startOffsetX), Within(_startOffsetY), 0);
        Object.IsActive = false;
    }

    public void Move() => Util.DelayedAction(TakeOff, StartTime);

    private void TakeOff()
    {
        // The coin may have been destroyed during the wait.
        if (!this.Exists()) return;
        Object.IsActive = true;
        var destination = Game.StageClear.CoinWorldDestination + Vector3.UnitX * Within(DESTINATION_OFFSET);
        new CurvedFlight(_curvePointMin, _curvePointMax, _curveOffsetMin, _curveOffsetMax).Start(Object, destination, MoveTime);
        Tween.Number(this, 0, 1, MoveTime, share => Transform.LocalScale = new Vector3(_scaleCurve.At(share), _scaleCurve.At(share), 1));
        Util.DelayedAction(() => SoundManager.PlaySfx("bubble_coin"), MoveTime);
        // Counts just after the sound: with a flight of 0.5 seconds, at 0.55. Neither callback
        // touches the coin.
        Util.DelayedAction(() => Game.StageClear.AddCoin(1), MoveTime + DESTROY_DELAY);
    }

    private static float Within(float reach) => RandomHelper.Random(-reach, reach);
}
