/*
 * Every character is loaded from its template and its animator is run step by step, while the
 * positions of its parts are measured in the world. One test plays all states, demands that
 * repeating ones end where they begin and that nothing was logged. The other watches the soles of
 * the feet, at rest and during a walk. Make gives a new instance at each call, so that no state is
 * coloured by the one before.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>The little visitors share their clips, so each of them has to fit each clip.</summary>
public sealed class CharacterTests : GameTest
{
    private static readonly HashSet<string> States =
        ["Idle", "Walk", "Good", "Tap", "Bored", "Talk", "In_Win", "In_Idle_Danger", "Drag"];

    public static TheoryData<string> Names => ["Wenri", "Pesko", "Durva", "Fenlo", "Brumi", "Istel", "Ozzi", "Gavri"];

    [Theory]
    [MemberData(nameof(Names))]
    public void Every_state_plays_without_complaints_and_loops_close(string name)
    {
        var states = Make(name).Clips!.States;
        // The character must have at least these states; any further ones are allowed and are
        // tested below as well.
        Assert.Superset(States, states.ToHashSet());
        foreach (var state in states)
        {
            var animator = Make(name);
            animator.Play(state);
            // One and a half lengths are played. A state that repeats has then gone well past 1.2,
            // while one that stops at its end has not and needs no closing pose.
            Host.Step((int)(animator.Length * 1.5f * Clock.StepsPerSecond));
            var repeats = animator.Progress > 1.2f;
            animator.Object.DestroyNow();
            if (!repeats) continue;
            // The end is taken just short of 1, where a repeating state would be back at its
            // start. Parts are paired by position, as both instances come from the same template.
            foreach (var (part, begin, end) in PoseAt(name, state, 0).Zip(PoseAt(name, state, 0.9999f), (a, b) => (a.Part, a.Corners, b.Corners)))
                Assert.True(Vector3.Distance(begin, end) < 0.01f, $"{state} jumps at {part}: from {end} to {begin}.");
        }
        Assert.Empty(Logged);
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void Feet_stand_on_the_ground_and_do_not_slide_in_a_walk(string name)
    {
        var animator = Make(name);
        SceneObject[] feet = [animator.Object.FindNamed("foot_left")!, animator.Object.FindNamed("foot_right")!];
        var ground = Sole(feet[0]).Y;
        Assert.InRange(ground, -0.02f, 0);
        for (var i = 0; i < 150; i++)
        {
            foreach (var foot in feet) Assert.Equal(ground, Sole(foot).Y, 0.001f);
            Host.Step();
        }

        animator.Play("Walk");
        // These steps let the walk take over from the pose before it.
        Host.Step(30);
        // Where each foot came down, or null while it is in the air.
        var standing = new Vector3?[2];
        var steps = 0;
        for (var i = 0; i < 200; i++)
        {
            for (var side = 0; side < 2; side++)
            {
                var place = Sole(feet[side]);
                // A foot within 0.001 of the ground either has just landed, which counts as a step
                // and fixes its place, or was standing and must still be at the same X.
                if (place.Y > ground + 0.001f) standing[side] = null;
                else if (standing[side] is { } before) Assert.Equal(before.X, place.X, 0.005f);
                else (standing[side], steps) = (place, steps + 1);
            }
            // The clip walks on the spot, so the test moves the character at the pace that belongs
            // to it. A wrong pace shows as sliding feet.
            animator.Object.Transform.LocalPosition += new Vector3(animator.PaceOf("Walk") * Clock.StepSeconds, 0, 0);
            Host.Step();
        }
        // Feet that never left the ground would give 2, one for each foot at the start.
        Assert.InRange(steps, 6, 12);
    }

    private Animator Make(string name) =>
        Host.Assets.Load<ObjectTemplate>($"character/{name}/{name}_Basic").Instantiate().Find<Animator>()!;

    /// <summary>Where every part lies, and which way it points, at a share of a state.</summary>
    private List<(string Part, Vector3 Corners)> PoseAt(string name, string state, float share)
    {
        var animator = Make(name);
        animator.Play(state, share);
        var pose = animator.Object.FindAll<Image>()
            .SelectMany(image => new[] { Vector3.Zero, Vector3.One }, (image, corner) => (image.Object.Name, image.Transform.ToWorld(corner)))
            .ToList();
        animator.Object.DestroyNow();
        return pose;
    }

    /// <summary>
    /// The lowest visible point of the foot, below its pivot. With a height of 40, a pivot at 0.5
    /// and visible parts from 2 upwards, this is (2 - 20) / 100 = -0.18 in the foot's own space.
    /// </summary>
    private static Vector3 Sole(SceneObject foot)
    {
        var sprite = foot.Get<Image>()!.Sprite!;
        return foot.Transform.ToWorld(new Vector3(0, sprite.Visible.Min.Y - sprite.Pivot.Y * sprite.Size.Y, 0) / 100);
    }
}
