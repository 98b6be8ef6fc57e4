/*
 * Checks how an Animator plays clips on the parts of a rig: poses, state and progress, waiting
 * routines, method calls and errors in the clips' text. The usual path is to build a rig with Rig,
 * play one of the states in Clips, advance the host by a number of steps and compare what Seen
 * reports with Near. A step lasts 1/60 second, so 30 steps run through the half second of Wave.
 * The argument at and the Progress are fractions of a clip's length, while the keys inside a clip
 * are in seconds. Expected numbers depend on these units and on the values in Clips.
 */
using System.Collections;
using System.Numerics;

namespace Zorpa.Engine.Tests;

public sealed class AnimatorTests : TestHost
{
    /// <summary>
    /// A key is time:value. Wave runs once and holds its end, Idle loops, and Open alone runs on
    /// real time and fades in. The expected numbers in the tests come from these keys, so a changed
    /// key or length needs them worked out anew.
    /// </summary>
    private const string Clips = """
        <clips name="rig">
          <clip name="Wave" length="0.5">
            <move of="arm" keys="0:0,0 0.5:0,5"/>
            <turn of="arm" keys="0:0 0.5:90"/>
            <scale of="arm" keys="0:1 0.5:2"/>
          </clip>
          <clip name="Idle" length="1" loop="true">
            <scaleY of="body" keys="0:1 0.5:3 1:1"/>
            <call of="." method="Note" at="0.5"/>
          </clip>
          <clip name="Blink" length="0.2">
            <show of="eyes" keys="0:false 0.1:true"/>
            <tint of="body" keys="0:#FF0000"/>
            <alpha of="." keys="0:0 0.2:0.5"/>
          </clip>
          <clip name="Open" length="0.1" time="real" fade="0.2"><move of="body" keys="0:8,0"/></clip>
        </clips>
        """;

    /// <summary>
    /// Blink ends after 0.2 seconds but is not the Rest state, so 60 steps later it is still the
    /// state. Once Open, the Rest state, is playing, Wave follows; the pause of 0.2 seconds is 12
    /// steps, and the limit of 20 leaves some room.
    /// </summary>
    [Fact]
    public void A_whim_waits_until_there_is_nothing_else_to_do()
    {
        var animator = Rig();
        // The object is off while Whims gets its values, so that it is enabled with all three in
        // place.
        animator.Object.IsActive = false;
        var whims = animator.Object.Add<Whims>();
        (whims.Rest, whims.States, whims.Pause) = ("Open", ["Wave"], 0.2f);
        animator.Object.IsActive = true;
        animator.Play("Blink");
        Host.Step(60);
        Assert.Equal("Blink", animator.State);
        animator.Play("Open");
        Assert.True(Host.StepUntil(() => animator.State == "Wave", 20));
    }

    /// <summary>
    /// A move adds to the place the part has in its own rig, so the same clip ends at x 1 in one
    /// rig and x 4 in the other. After 15 steps the small rig is halfway, at y 2.5, while the large
    /// one began halfway and is at its end.
    /// </summary>
    [Fact]
    public void Clips_are_relative_to_each_rig_and_what_the_next_one_leaves_alone_returns()
    {
        var (small, large) = (Rig(armX: 1), Rig(armX: 4));
        small.Play("Wave");
        large.Play("Wave", at: 0.5f);
        Host.Step(15);
        Near(new Vector3(1, 2.5f, 0), Seen(small, "arm"));
        Near(new Vector3(4, 5, 0), Seen(large, "arm"));
        // The point 1,0 of the arm is turned by 90 degrees and doubled to 0,2, then moved by 4,5,
        // which gives 4,7.
        Near(new Vector3(4, 7, 0), Seen(large, "arm", Vector3.UnitX));

        // Far past its end, Wave still holds its last pose. Idle has no keys for the arm, so
        // place, angle and scale all return to what they were before.
        Host.Step(100);
        Near(new Vector3(1, 5, 0), Seen(small, "arm"));
        small.Play("Idle");
        Near(new Vector3(1, 0, 0), Seen(small, "arm"));
        Near(new Vector3(2, 0, 0), Seen(small, "arm", Vector3.UnitX));
    }

    /// <summary>
    /// Stretch gives no length and takes the 2 of Rise, not the 9 of Doze. For the switch of the
    /// eyes Doze wins, being named later, whereas moves add up: halfway through, its own keys give
    /// y 2 and Rise gives 1, hence 3.
    /// </summary>
    [Fact]
    public void A_clip_can_be_like_others_and_do_more()
    {
        var animator = Rig();
        animator.Clips = Read("""
            <clips name="a">
              <clip name="Rise" length="2"><move of="arm" keys="0:0,1"/><show of="eyes" keys="0:true"/></clip>
              <clip name="Doze" length="9"><show of="eyes" keys="0:false"/></clip>
              <clip name="Stretch" like="Rise Doze"><move of="arm" keys="0:0,0 2:0,4"/></clip>
            </clips>
            """);
        animator.Play("Stretch", at: 0.5f);
        Assert.Equal(2, animator.Length);
        Assert.False(animator.Object.At("eyes")!.IsActive);
        Near(new Vector3(1, 3, 0), Seen(animator, "arm"));
        animator.Play("Rise");
        Near(new Vector3(1, 1, 0), Seen(animator, "arm"));
    }

    /// <summary>
    /// State, Length, Progress and the pose are right straight after Play, with no step in between.
    /// At 0.25 the body's scale is halfway from 1 to 3, so its point 0,1 is seen at 0,2.
    /// </summary>
    [Fact]
    public void A_state_is_true_in_the_step_in_which_it_is_played()
    {
        var animator = Rig();
        animator.Play("Idle", at: 0.25f);
        Assert.Equal(("Idle", 1f, 0.25f), (animator.State, animator.Length, animator.Progress));
        Near(new Vector3(0, 2, 0), Seen(animator, "body", Vector3.UnitY));

        // An unknown name leaves the current state running.
        animator.Play("Nonsense");
        Assert.Equal("Idle", animator.State);
        // Progress counts whole rounds too: 0.25 plus 135 / 60 is 2.5, that is two rounds and a
        // half, where the scale is 3.
        Host.Step(135);
        Assert.Equal(2.5f, animator.Progress, 3);
        Near(new Vector3(0, 3, 0), Seen(animator, "body", Vector3.UnitY));

        // At double speed 30 steps are one whole second of the clip, so 2.5 becomes 3.5.
        animator.Speed = 2;
        Host.Step(30);
        Assert.Equal(3.5f, animator.Progress, 3);

        // A disabled animator keeps its state and goes on from 3.5 when enabled again; 15 steps at
        // double speed add 0.5.
        animator.IsEnabled = false;
        Host.Step(30);
        Assert.Equal(3.5f, animator.Progress, 3);
        animator.IsEnabled = true;
        Host.Step(15);
        Assert.Equal(4, animator.Progress, 3);

        // Switching off the object is different from disabling the component: the state is
        // dropped, the body gets its own scale back, and Play has no effect until the object is on
        // again.
        animator.Object.IsActive = false;
        Assert.Null(animator.State);
        Near(Vector3.UnitY, Seen(animator, "body", Vector3.UnitY));
        animator.Play("Wave");
        Assert.Null(animator.State);
    }

    /// <summary>
    /// FirstState must not replace what a neighbour has already started. The thing is detached
    /// while it is put together, so nothing is enabled before Adopt, and by then clips and first
    /// state are set.
    /// </summary>
    [Fact]
    public void A_neighbour_may_play_before_the_animator_itself_is_enabled()
    {
        var thing = SceneObject.Detached("thing");
        thing.Add<PlaysWhenEnabled>();
        var animator = thing.Add<Animator>();
        (animator.Clips, animator.FirstState) = (Read("<clips name='a'><clip name='Appear' length='1'/><clip name='Idle' length='1'/></clips>"), "Idle");
        Host.Scenes.Active.Adopt(thing);
        Assert.Equal("Appear", animator.State);

        // With the neighbour gone nobody else plays anything, so enabling the object again starts
        // FirstState.
        thing.IsActive = false;
        thing.Get<PlaysWhenEnabled>()!.Destroy();
        thing.IsActive = true;
        Assert.Equal("Idle", animator.State);
    }

    /// <summary>
    /// What others write to a transform and what the clip adds are kept apart, although reading a
    /// position gives both together. A child follows the sum: the hand's 1,0 is turned and doubled
    /// to 0,2 and lands at 1,5 plus 0,2, which is 1,7.
    /// </summary>
    [Fact]
    public void Who_places_a_part_and_the_clip_on_it_never_disturb_each_other()
    {
        var animator = Rig();
        var arm = animator.Object.At("arm")!;
        var hand = new SceneObject("hand", arm);
        hand.Transform.LocalPosition = Vector3.UnitX;
        animator.Play("Wave", at: 1);
        Near(new Vector3(1, 7, 0), hand.Transform.Position);
        Assert.Equal(2, hand.Transform.WorldScale.X, 4);

        // Going on from where it is, again and again, must not gather up what the clip adds.
        for (var i = 0; i < 10; i++) arm.Transform.Position += new Vector3(0.1f, 0, 0);
        // The ten moves add 1 to x. Each of them read y 5 and wrote it back, yet y is still 5, so
        // the clip's share is taken off again on writing.
        Near(new Vector3(2, 5, 0), Seen(animator, "arm"));
        // Leaving the parent with keepWorld turns the animated place, angle and scale into the
        // hand's own values.
        hand.SetParent(null, keepWorld: true);
        Near(new Vector3(2, 7, 0), hand.Transform.LocalPosition);
        Assert.Equal((90, 2), (hand.Transform.LocalAngle, hand.Transform.LocalScale.X));

        // The arm has left the rig while Wave still holds it, and the next clip must still take
        // its share off: y falls from 5 to 0, and x keeps the 1 that was added above.
        arm.SetParent(null, keepWorld: true);
        animator.Play("Idle");
        Near(new Vector3(2, 0, 0), arm.Transform.ToWorld(Vector3.Zero));
    }

    /// <summary>
    /// Tint and alpha of a clip are multiplied with the part's own values. When the clip goes, the
    /// parts have what others set last, not what they had when the clip began.
    /// </summary>
    [Fact]
    public void Colours_and_switches_are_given_back_as_others_set_them_meanwhile()
    {
        var animator = Rig();
        var (body, eyes) = (animator.Object.At("body")!.Get<Image>()!, animator.Object.At("eyes")!);
        var group = animator.Object.Add<Group>();
        animator.Play("Blink");
        Assert.False(eyes.IsActive);
        Assert.Equal((new Colour(1, 0, 0), 0), (body.Tint, group.Alpha));

        body.Tint = new Colour(0.5f, 1, 1);
        // The 12 steps are the whole length of Blink. The new tint 0.5,1,1 times red 1,0,0 gives
        // 0.5,0,0.
        Host.Step(12);
        Assert.True(eyes.IsActive);
        Assert.Equal((new Colour(0.5f, 0, 0), 0.5f), (body.Tint, group.Alpha));
        // Set after the clip's last key has switched the eyes on, so this value has to outlive the
        // change to Idle.
        eyes.IsActive = false;

        animator.Play("Idle");
        Assert.False(eyes.IsActive);
        Assert.Equal((new Colour(0.5f, 1, 1), 1), (body.Tint, group.Alpha));
    }

    /// <summary>
    /// PlayAndWait goes on in the very step in which the clip reaches its end, with the pose
    /// already there: nothing after 29 steps, y 5 after 30. A looping clip counts as over after one
    /// round, here 60 steps, and an unknown one holds the routine for a single step.
    /// </summary>
    [Fact]
    public void A_routine_waits_for_the_end_and_finds_everything_in_place()
    {
        var animator = Rig();
        var seen = new List<string>();
        Host.Run(Watch());
        Host.Step(29);
        Assert.Empty(seen);
        Host.Step();
        Assert.Equal(["5"], seen);
        Host.Step(60);
        Assert.Equal(["5", "round"], seen);
        Host.Step();
        Assert.Equal(["5", "round", "unknown"], seen);

        // Another state takes the place of the Idle being waited for, and the wait ends with the
        // next step instead of lasting for ever.
        animator.Play("Wave");
        Host.Step();
        Assert.Equal("interrupted", seen[^1]);

        IEnumerator Watch()
        {
            yield return animator.PlayAndWait("Wave");
            seen.Add($"{Seen(animator, "arm").Y}");
            yield return animator.PlayAndWait("Idle");
            seen.Add("round");
            yield return animator.PlayAndWait("Nonsense");
            seen.Add("unknown");
            yield return animator.PlayAndWait("Idle");
            seen.Add("interrupted");
        }
    }

    /// <summary>
    /// Open runs on real time, so it goes on with the clock's scale at 0, while Wave stays at the
    /// 1/30 it got from the single step before that.
    /// </summary>
    [Fact]
    public void A_frozen_game_holds_all_but_real_time_clips_and_poses_flow_over()
    {
        var (game, popup) = (Rig(), Rig());
        game.Play("Wave");
        popup.Play("Idle");
        popup.Play("Open");
        // No step has passed since Idle was played, so there is no fade and Open's pose is there
        // at once.
        Near(new Vector3(8, 0, 0), Seen(popup, "body"));
        popup.Play("Idle");
        // With this step Idle has been a pose for a while, so the next Open fades from it: 6 steps
        // are half of the 0.2 seconds and give x 4, 12 steps give 8.
        Host.Step();

        Host.Clock.Scale = 0;
        popup.Play("Open");
        Near(Vector3.Zero, Seen(popup, "body"));
        Host.Step(6);
        Near(new Vector3(4, 0, 0), Seen(popup, "body"));
        Host.Step(6);
        Near(new Vector3(8, 0, 0), Seen(popup, "body"));
        Assert.Equal(1 / 30f, game.Progress, 3);
    }

    /// <summary>
    /// Progress and waiting routines keep to the steps, while the pose on show is held back until
    /// the clock is told through Seen that a picture was shown. Here Wave starts in step 1, so 10
    /// steps bring Progress to 9/30 while the arm has not moved.
    /// </summary>
    [Fact]
    public void In_a_window_only_the_eye_waits_for_the_first_pictures()
    {
        var animator = Rig();
        var ended = 0L;
        Host.Clock.Seen();
        Host.Run(Watch());
        Host.Step(10);
        Assert.Equal((0.3f, 0), (animator.Progress, Seen(animator, "arm").Y));
        Host.Clock.Seen();
        Host.Step(9);
        Assert.Equal(0.6f, animator.Progress, 3);
        // By Progress alone y would be 3, but the pose has only just set out.
        Assert.InRange(Seen(animator, "arm").Y, 0.1f, 0.5f);

        // Later it hurries, and whoever waited finds it at its end, in time.
        for (; Host.Clock.Step < 30; Host.Step()) Host.Clock.Seen();
        Assert.InRange(Seen(animator, "arm").Y, 2, 4.5f);
        Host.Step();
        // Wave began in step 1 and takes 30 steps, so the routine goes on in step 31, with the arm
        // fully at its end.
        Assert.Equal((31, 5), (ended, Seen(animator, "arm").Y));

        IEnumerator Watch()
        {
            yield return Wait.Step;
            yield return animator.PlayAndWait("Wave");
            ended = Host.Clock.Step;
        }
    }

    /// <summary>
    /// Idle calls Note at 0.5 seconds of each round. In 329 steps, about 5.48 seconds, that is at
    /// 0.5, 1.5, 2.5, 3.5 and 4.5. The first call throws, which is logged once and neither stops
    /// the clip nor prevents later calls.
    /// </summary>
    [Fact]
    public void Methods_are_called_once_a_round_and_their_errors_stay_theirs()
    {
        var animator = Rig();
        var notes = animator.Object.Add<TakesNotes>();
        animator.Play("Idle");
        Host.Step(29);
        Assert.Equal(0, notes.Count);
        Host.Step(300);
        Assert.Equal(5, notes.Count);
        Assert.Contains("TakesNotes", Assert.Single(Logged));

        // Starting behind the call does not make up for it, and 40 steps lead only to about 1.27,
        // short of the next one at 1.5.
        animator.Play("Idle", at: 0.6f);
        Host.Step(40);
        Assert.Equal(5, notes.Count);
    }

    /// <summary>
    /// The mouth hangs below the head, yet its bare name is enough. A call at 0 comes with the
    /// first step.
    /// </summary>
    [Fact]
    public void Parts_are_called_wherever_they_hang_like_they_are_moved()
    {
        var animator = new SceneObject("friend").Add<Animator>();
        var mouth = new SceneObject("mouth", new SceneObject("head", animator.Object)).Add<TakesNotes>();
        animator.Clips = Read("<clips name='talk'><clip name='Say' length='1'><call of='mouth' method='Note' at='0'/></clip></clips>");
        animator.Play("Say");
        Host.Step();
        Assert.Equal(1, mouth.Count);
    }

    /// <summary>
    /// The quotes in the expected text matter, since they tell tail from second_tail, which is
    /// optional and must not be logged.
    /// </summary>
    [Fact]
    public void A_part_that_is_missing_is_told_once_unless_it_is_optional()
    {
        var animator = new SceneObject("bare").Add<Animator>();
        animator.Clips = Read("""
            <clips name="tails"><clip name="Wag" length="1">
              <turn of="tail" keys="0:5"/>
              <turn of="second_tail" keys="0:5" optional="true"/>
            </clip></clips>
            """);
        animator.Play("Wag");
        animator.Play("Wag");
        Assert.Contains("\"tail\"", Assert.Single(Logged));

        // A part that turns up later is found by the next Play. The expected values are the cosine
        // and sine of 5 degrees.
        new SceneObject("tail", animator.Object);
        animator.Play("Wag");
        Near(new Vector3(0.9962f, 0.0872f, 0), Seen(animator, "tail", Vector3.UnitX));
    }

    /// <summary>
    /// The line is that of the element at fault, so for two clips of one name it is the second
    /// one's. Each snippet has its line breaks placed so that a wrong count would show.
    /// </summary>
    [Theory]
    [InlineData(1, "<clip name='A' length='1'/>", "<clips")]
    [InlineData(2, "<clips name='a'>\n<clip name='A'/></clips>", "length")]
    [InlineData(2, "<clips name='a'>\n<clip name='A' length='-1'/></clips>", "length")]
    [InlineData(2, "<clips name='a'>\n<clip name='A' length='1' lenght='1'/></clips>", "lenght")]
    [InlineData(3, "<clips name='a'><clip name='A' length='1'/>\n\n<clip name='A' length='1'/></clips>", "two clips")]
    [InlineData(2, "<clips name='a'><clip name='A' length='1'/>\n<clip name='B' like='A C'/></clips>", "\"C\"")]
    [InlineData(2, "<clips name='a'><clip name='A' length='1'>\n<wobble of='.' keys='0:1'/></clip></clips>", "wobble")]
    [InlineData(2, "<clips name='a'><clip name='A' length='1'>\n<turn of='.' keys='0:1 0.5:x'/></clip></clips>", "\"x\"")]
    [InlineData(2, "<clips name='a'><clip name='A' length='1'>\n<turn of='.' keys='0:1 0.5:2 0.5:3'/></clip></clips>", "0.5:3")]
    [InlineData(2, "<clips name='a'><clip name='A' length='1'>\n<turn of='.' keys='0:1 1.5:2'/></clip></clips>", "outside")]
    [InlineData(2, "<clips name='a'><clip name='A' length='1'>\n<turn of='.' keys='0:1 1:2:outward'/></clip></clips>", "outward")]
    [InlineData(2, "<clips name='a'><clip name='A' length='1'>\n<turn of='.' keys='0:1'</clip></clips>", "")]
    public void A_mistake_in_clips_is_an_error_with_its_line(int line, string xml, string hint)
    {
        var error = Assert.Throws<ContentException>(() => Read(xml));
        Assert.Equal(("clips.xml", line), (error.File, error.Line));
        Assert.Contains(hint, error.Message);
    }

    /// <summary>
    /// Errors name the file as clips.xml because of the second argument here.
    /// </summary>
    private static ClipSet Read(string xml) =>
        ClipSet.Read(new AssetFile("clips", "clips.xml", () => new MemoryStream(System.Text.Encoding.UTF8.GetBytes(xml))));

    /// <summary>
    /// Makes a rig with the three parts that Clips names. Only the arm's x differs between rigs, to
    /// show that clips add to a part's own place.
    /// </summary>
    private static Animator Rig(float armX = 1)
    {
        var rig = new SceneObject("rig");
        new SceneObject("arm", rig).Transform.LocalPosition = new Vector3(armX, 0, 0);
        new SceneObject("body", rig).Add<Image>();
        new SceneObject("eyes", rig);
        var animator = rig.Add<Animator>();
        animator.Clips = Read(Clips);
        return animator;
    }

    /// <summary>Where a point of a part is seen.</summary>
    private static Vector3 Seen(Animator animator, string part, Vector3 point = default) =>
        animator.Object.At(part)!.Transform.ToWorld(point);

    /// <summary>
    /// Allows for rounding in turned and scaled points, which rarely come out exact.
    /// </summary>
    private static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.001f, $"expected {expected}, got {actual}");

    /// <summary>
    /// Needs the Animator to be on the same object by the time it is enabled, although it may be
    /// added before it.
    /// </summary>
    private sealed class PlaysWhenEnabled : Component
    {
        protected override void OnEnabled() => Object.Get<Animator>()!.Play("Appear");
    }

    /// <summary>
    /// Counts before it throws, so the failed first call is part of Count.
    /// </summary>
    private sealed class TakesNotes : Component
    {
        public int Count { get; private set; }

        public void Note()
        {
            if (++Count == 1) throw new InvalidOperationException("broken on purpose");
        }
    }
}
