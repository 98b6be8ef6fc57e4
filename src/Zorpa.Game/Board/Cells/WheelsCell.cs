/*
 * Moves a cell to a given place, by one eased roll or by vanishing and reappearing there, with
 * animations named after direction and turn. SetWheelMoveInfo sets the direction and restarts the
 * count; each WheelMove raises the count, from which GetAnimName builds the name. Both ways of
 * moving end in Arrive, which updates Pos3 before it tells the caller.
 */
namespace Zorpa;

/// <summary>A cell that travels along a loop of the board, one place a turn, with all that lies on it.</summary>
public class WheelsCell : Cell
{
    public const int MaxTurn = 4;
    public const string TURN_ANIM_FORMAT = "Turn_{0}{1}";
    public const string APPEAR_ANIM_FORMAT = "Appear_{0}{1}";
    public const string DISAPPEAR_ANIM_FORMAT = "Disappear_{0}{1}";

    private const float HalfWarp = 0.25f;

    private bool _isRightRotate;
    private int _moveTurn;
    private bool _isTravelling;

    /// <summary>
    /// The flag is cleared only on arrival, so the second check keeps a wheel that is gone from
    /// counting as travelling.
    /// </summary>
    public bool IsTravelling => _isTravelling && this.Exists();

    public void SetWheelMoveInfo(bool isRightRotate) => (_isRightRotate, _moveTurn) = (isRightRotate, 0);

    /// <summary>Rolls to the next place, or vanishes and comes back across a gap.</summary>
    public void WheelMove(CellMoveType moveType, Pos3 destination, Action callback)
    {
        if (moveType is not (CellMoveType.NORMAL or CellMoveType.WARP))
            throw new ArgumentOutOfRangeException(nameof(moveType), moveType, "A wheel rolls (NORMAL) or jumps (WARP).");

        _isTravelling = true;
        _moveTurn++;
        if (moveType == CellMoveType.NORMAL) Roll(destination, Arrive);
        else Jump(destination, Arrive);
        // Must follow Roll and Jump, which read the count: names run from 1 to 4, then from 1
        // again.
        if (_moveTurn == MaxTurn) _moveTurn = 0;

        void Arrive()
        {
            // Place and flag come first, so the callback finds the wheel at its destination and no
            // longer travelling.
            Pos3 = destination;
            _isTravelling = false;
            callback();
        }
    }

    public string GetAnimName(CellMoveType moveType)
    {
        var format = moveType switch
        {
            CellMoveType.NORMAL => TURN_ANIM_FORMAT,
            CellMoveType.WARP_APPEAR => APPEAR_ANIM_FORMAT,
            CellMoveType.WARP_DISAPPEAR => DISAPPEAR_ANIM_FORMAT,
            _ => throw new ArgumentOutOfRangeException(nameof(moveType), moveType, "Only NORMAL, WARP_APPEAR and WARP_DISAPPEAR are shown."),
        };
        // The second roll to the right gives Turn_R2.
        return StringHelper.Format(format, _isRightRotate ? "R" : "L", _moveTurn.ToStaticString());
    }

    /// <summary>It keeps its own colours.</summary>
    public override void SetDefaultColor(Colour color) { }

    private void Roll(Pos3 destination, Action arrive)
    {
        PlayAnimation(GetAnimName(CellMoveType.NORMAL));
        Move.MoveEaseInOut(new MoveInfo(Object, destination.ToVector3(), CELL_MOVE_TIME, isLocalPos: true, arrive));
    }

    private void Jump(Pos3 destination, Action arrive)
    {
        // Named now: the turns may be counted anew before it is shown.
        var appear = GetAnimName(CellMoveType.WARP_APPEAR);
        PlayAnimation(GetAnimName(CellMoveType.WARP_DISAPPEAR));
        PlayOnContent(Bubble.BubbleAnimation.Disappear);
        Util.DelayedAction(() =>
        {
            // The shift falls between the two animations. Pos3 keeps the old place for another
            // 0.25 seconds, until arrive.
            Transform.LocalPosition = destination.ToVector3();
            PlayAnimation(appear);
            PlayOnContent(Bubble.BubbleAnimation.AppearOnWheel);
            Util.DelayedAction(() =>
            {
                arrive();
                PlayOnContent(Bubble.BubbleAnimation.Default);
            }, HalfWarp);
        }, HalfWarp);
    }
}
