using System.Numerics;

namespace Zorpa;

/// <summary>A note. While the stage asks for notes, one that pops flies to its goal; the others fade away.</summary>
public class MusicNoteBubble : Bubble
{
    /// <summary>Seconds from the end of its flight or pop until it goes back to its pool.</summary>
    private const float RemoveWaitTime = 0.6f;

    /// <summary>The pop of one that nobody asked for.</summary>
    private const string Fade = "Pop2";

    /// <summary>It arrives a little below the middle of the goal's picture.</summary>
    private static readonly Vector3 Landing = new(0, -0.15f, 0);

    // How far its flight bends to the side, and where on the way it does so.
    [Authored] private float _curveOffsetMin;
    [Authored] private float _curveOffsetMax;
    [Authored] private float _curvePointMin;
    [Authored] private float _curvePointMax;

    /// <summary>Its size when the flight begins. It ends in its usual one.</summary>
    [Authored] private float _scaleEnd = 1;

    /// <summary>How far it has come back to that over the flight.</summary>
    [Authored] private Curve _scaleCurve = null!;

    /// <summary>Seconds of the pop before the flight.</summary>
    [Authored] public float PopAnimTime = 0.66f;

    /// <summary>Seconds of the flight.</summary>
    [Authored] public float MoveTime = 0.4f;

    /// <summary>Whether it counted when it left the board; null as long as it lies there.</summary>
    private bool? _hasCounted;

    protected override string PopClip => Counts ? base.PopClip : Fade;

    protected override string BurnClip => Counts ? base.BurnClip : Fade;

    private bool Counts => _hasCounted ?? Game.StageClear.GetChecker(Name) is { } goal && !goal.IsCleared();

    public override void RemoveSelf(float seconds)
    {
        if (IsCollected || _hasCounted is not null) return;
        _hasCounted = Counts;
        var popTime = Math.Max(PopAnimTime + seconds - PopManager.COLLECT_WAIT_TIME, 0);
        if (_hasCounted is true)
        {
            Game.StageClear.UpdateMissionWithoutTrail(Name, MoveTime + popTime, decrease: false);
            DelayedAction(MoveToMissionUi, popTime);
            RemoveSelfWithoutMissionUpdate(popTime + MoveTime + RemoveWaitTime);
        }
        // Taken away without a pop, it has nothing to show.
        else RemoveSelfWithoutMissionUpdate(seconds <= 0 ? 0 : popTime + RemoveWaitTime);
    }

    public void MoveToMissionUi()
    {
        if (Game.StageClear.GetChecker(Name) is not { } goal) return;
        SoundManager.PlaySfx("bubble_number");
        PlayAnimation(BubbleAnimation.Fly);
        SetSort(SortingLayer.EFFECT_3);
        new CurvedFlight(_curvePointMin, _curvePointMax, _curveOffsetMin, _curveOffsetMax)
            .Start(Object, goal.Point.Transform.Position + Landing, MoveTime * Game.ActionTimeScale, looksAhead: false);
        var size = new Vector3(_scaleEnd, _scaleEnd, 1);
        Tween.Number(this, 0, 1, MoveTime, share => Transform.LocalScale = Vector3.Lerp(size, Vector3.One, _scaleCurve.At(share)));
    }

    internal override void EndUse()
    {
        base.EndUse();
        _hasCounted = null;
    }
}
