using System.Numerics;

namespace Zorpa;

// How the bubbles of a large group melt into a bomb.
public partial class Bubble
{
    public const float SPECIAL_MAKE_MOVE_TIME = 0.2f;
    public const float SPECIAL_MAKE_DELAY_TIME = 0.15f;

    private static readonly Vector3 MergedScale = new(0.6f, 0.6f, 1);

    public void NormalPopToMakeSpecialBomb(Pos3 destination, float delayTime)
    {
        if (!BubbleType.IsMoveableBubbleToMakeSpecialBomb())
        {
            MakeSpecialBombPop(delayTime, 0, true);
            return;
        }
        DelayedAction(Select, delayTime);
        DelayedAction(() => MoveScaleEffectToPos3(destination), delayTime);
        DoSpecialMakePop(delayTime, SPECIAL_MAKE_MOVE_TIME + SPECIAL_MAKE_DELAY_TIME);
    }

    public void MakeSpecialBombPop(float delayTime, float effectWaitTime, bool withAnim)
    {
        DoSpecialMakePop(delayTime, effectWaitTime);
        if (withAnim) DelayedAction(PlayPop, delayTime + effectWaitTime);
    }

    /// <summary>The bubble's own routines end when it is deactivated, so its next use doesn't go on flying.</summary>
    private void MoveScaleEffectToPos3(Pos3 destination)
    {
        // A shot that vanished in a bomb still matches.
        if (!Object.IsActive) return;
        var goal = Game.Grid.PlaceOf(destination);
        Run(Zorpa.Move.DoMoveEaseInOut(new MoveInfo(Object, goal, SPECIAL_MAKE_MOVE_TIME)));
        Run(Zorpa.Move.DoScaleLinear(new ScaleInfo(Object, MergedScale, Vector3.One, SPECIAL_MAKE_MOVE_TIME, Vanish)));
    }

    private void Vanish()
    {
        Transform.LocalScale = Vector3.One;
        Deactive();
    }
}
