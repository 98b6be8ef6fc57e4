using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>
/// A bubble without lives left sends new ones over the board. Each takes the place of a friend whom the stage doesn't ask for.
/// The kinds of it differ in when that begins and who waits for it.
/// </summary>
public abstract class LifeGenerator : BaseBubbleComponent
{
    /// <summary>Seconds after its flight in which a new bubble comes to rest.</summary>
    private const float ANIM_OFFSET = 0.2f;

    /// <summary>Seconds between the last landing and the search for matches.</summary>
    private const float POP_OFFSET = 0.4f;

    /// <summary>Seconds until the friend whose place was taken has gone.</summary>
    private const float VanishTime = 0.5f;

    private const int Stations = 7;

    private static readonly Quaternion Mirrored = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI);

    [Authored] public BubbleType GenerateBubbleType;

    /// <summary>At most.</summary>
    [Authored] public int GenerateCount;

    /// <summary>World units a second.</summary>
    [Authored] public float GenerateSpeed = 10;

    /// <summary>The bubbles move while they fly.</summary>
    [Authored] public bool HaveAnimation;

    /// <summary>Those that fly to the left are mirrored.</summary>
    [Authored] public bool LookForward;

    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (bubble.Life < 1) Util.Run(GenerateBubbles(bubble.Transform.Position, DelayOf(args), Game.Cycle));
    }

    /// <summary>Somebody waits until this generation is released.</summary>
    protected abstract void Hold(MainGameManager cycle, object generation);

    protected abstract void Release(MainGameManager cycle, object generation);

    protected virtual List<Cell> GetTargetCells() =>
        [.. Game.Grid.GetRandomCellsHasNoSpecialBubbleWithoutColors(GenerateCount, Game.StageClear.GetMissionBubbleIDs())];

    /// <summary>Seconds of a flight.</summary>
    protected virtual float TimeFor(float distance) => distance / GenerateSpeed;

    /// <summary>The cell has the new bubble at once, which is still seen on its way.</summary>
    protected virtual void GenerateBubble(Vector3 start, Cell target, float time)
    {
        if (target.PickBubbleIgnorePickable() is { } old)
        {
            old.Disappear();
            old.RemoveSelfWithoutMissionUpdate(VanishTime);
        }
        var bubble = Game.BubbleFactory.BuildBubble(GenerateBubbleType);
        target.Bubble = bubble;
        Fly(bubble, start, target.Transform.Position, time);
        bubble.DelayedAction(() =>
        {
            // What popped meanwhile has something else to show.
            if (target.HasBubble(bubble)) ComeToRest(bubble);
        }, time + ANIM_OFFSET);
    }

    private IEnumerator GenerateBubbles(Vector3 start, float delay, MainGameManager cycle)
    {
        // Several may go on at the same time, and each is waited for.
        var generation = new object();
        Hold(cycle, generation);
        try
        {
            if (delay > 0) yield return Util.WaitForSeconds(delay);
            var targets = GetTargetCells();
            var longest = 0f;
            foreach (var target in targets)
            {
                var time = TimeFor(Vector3.Distance(start, target.Transform.Position));
                GenerateBubble(start, target, time);
                longest = Math.Max(longest, time);
            }
            yield return Util.WaitForSeconds(longest + POP_OFFSET);
            Game.Grid.ChangedCellList.AddRange(targets);
        }
        finally
        {
            Release(cycle, generation);
        }
    }

    private void Fly(Bubble bubble, Vector3 start, Vector3 end, float time)
    {
        if (HaveAnimation) bubble.PlayAnimation(Bubble.BubbleAnimation.Generate);
        if (LookForward && end.X < start.X) bubble.Transform.LocalRotation = Mirrored;
        bubble.Transform.Position = start;
        // Long or short, the way leads half a unit above the straight one.
        Move.CurvedMove(bubble.Object, start, end, time, Stations, bendRate: -1 / MathF.Max(Vector3.Distance(start, end), 0.01f));
    }

    private void ComeToRest(Bubble bubble)
    {
        if (HaveAnimation) bubble.Default();
        if (LookForward) bubble.Transform.LocalRotation = Quaternion.Identity;
    }
}
