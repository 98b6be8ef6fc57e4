/*
 * Plays the effects themselves and looks at what they show over a number of steps. The first test
 * runs through the known names twice, the second follows the parts of a rainbow trail along their
 * way, and the third counts how often the end of an animation is reported. Simulate only starts an
 * effect; it moves with the steps of the host, so the step counts here are part of what is
 * checked.
 */
using System.Numerics;

namespace Zorpa.Tests;

public sealed class EffectTests : GameTest
{
    /// <summary>
    /// Reads the constants by reflection, so a new one is tested without a change here. Added are a
    /// pop effect for each colour that isn't negative and two names written out.
    /// </summary>
    private static IEnumerable<string> Names =>
    [
        .. typeof(EffectIdentifier).GetFields().Where(constant => constant.IsLiteral).Select(constant => (string)constant.GetRawConstantValue()!),
        .. Enum.GetValues<MissionTrailColor>().Where(colour => colour >= 0).Select(colour => $"{EffectIdentifier.POP_EFFECT}_{colour}"),
        "Ingame_BombTrail",
        "FX_Appear",
    ];

    [Fact]
    public void Every_effect_can_be_seen_each_time_it_plays()
    {
        var effects = Names.Select(EffectFactory.Instance.InstantiateEffect).ToArray();
        // The second round plays the same objects after they were collected, which shows an effect
        // that works only once.
        for (var i = 0; i < 2; i++)
        {
            foreach (var effect in effects) effect.Simulate();
            Host.Step(6);
            Assert.All(effects, effect => Assert.True(IsSeen(effect), effect.Object.Name));
            Host.Step(80);
            foreach (var effect in effects) EffectFactory.Instance.Collect(effect);
        }
        Assert.Empty(Logged);
    }

    [Fact]
    public void Parts_of_a_rainbow_follow_each_other_and_vanish_where_they_arrive()
    {
        var trail = EffectFactory.Instance.InstantiateEffect<RainbowTrailEffectIdentifier>(EffectIdentifier.RAINBOW_TRAIL)!;
        var parts = trail.Object.Children;
        trail.SetTime(0.7f);
        // The way leads straight up from (1, 1) to (1, 4), so the parts are turned by 90 degrees.
        trail.SetEffectPos(new Vector3(1, 1, 0), new Vector3(1, 4, 0));
        Assert.All(parts, part => Assert.Equal(90, part.Transform.LocalAngle, 0.01f));
        trail.Simulate();
        Host.Step(9);
        Assert.True(parts[0].Transform.Position.Y > parts[1].Transform.Position.Y && parts[1].Transform.Position.Y > 1);
        // The parts start one after the other; after 9 steps the third hasn't left yet.
        Assert.Equal(new Vector3(1, 1, 0), parts[2].Transform.Position);
        Host.Step(24);
        // After 33 steps the first part has arrived and is hidden; after 45 all three are, and
        // they lie at the goal.
        Assert.Equal([false, true, true], parts.Select(part => part.IsActive));
        Host.Step(12);
        Assert.All(parts, part => Assert.Equal((false, new Vector3(1, 4, 0)), (part.IsActive, part.Transform.Position)));

        trail.Simulate();
        Host.Step(20);
        // Changes the way in mid-flight to one without length. There is no direction to turn to,
        // so the angle is 0, and the parts stay visible at that point.
        trail.SetEffectPos(Vector3.One, Vector3.One);
        Host.Step(30);
        Assert.All(parts, part =>
            Assert.Equal((true, 0, Vector3.One), (part.IsActive, part.Transform.LocalAngle, part.Transform.Position)));
    }

    [Fact]
    public void The_end_of_a_clip_is_told_once_to_the_nearest_listener_above()
    {
        var listener = new SceneObject("Listener").Add<Listener>();
        // Created beneath the listener, as the trigger looks for its listener upwards.
        var thing = Host.Assets.Load<ObjectTemplate>("effect/CellSelect_Bomb").Instantiate(listener.Object);
        var animator = thing.Need<Animator>();
        var trigger = thing.Add<DefaultAnimationEndTrigger>();
        trigger.State = "Disappear";
        foreach (var state in new[] { "Appear", "Disappear", "Disappear" })
        {
            Assert.Equal(0, state == "Appear" ? listener.Ends : 0);
            animator.Play(state);
            Host.Step(20);
        }
        // "Disappear", the state that the trigger waits for, was played twice, yet its end counts
        // once.
        Assert.Equal(1, listener.Ends);
    }

    /// <summary>
    /// Particles count only while some are alive; for any other drawable it is enough to be there.
    /// </summary>
    private static bool IsSeen(EffectIdentifier effect) =>
        effect.Object.FindAll<Drawable>().Exists(drawable => drawable is not Particles particles || particles.IsAlive);

    private sealed class Listener : Component, IAnimationOnEnd
    {
        public int Ends { get; private set; }

        public void OnEnd() => Ends++;
    }
}
