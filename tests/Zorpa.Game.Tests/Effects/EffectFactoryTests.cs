/*
 * Checks how the factory lends out effects and takes them back. An effect is instantiated,
 * simulated and collected, by hand, by a plan of its own or when the stage closes, and the factory
 * then hands the same object out again. The tests therefore compare identities and look for traces
 * of an earlier use: parent, layer, size, angle or a plan that still runs.
 */
using System.Numerics;

namespace Zorpa.Tests;

public sealed class EffectFactoryTests : GameTest
{
    private static EffectFactory Factory => EffectFactory.Instance;

    [Fact]
    public void What_comes_back_is_used_again_as_good_as_new()
    {
        var effect = Factory.InstantiateEffect(EffectIdentifier.FX_APPEAR_S);
        var group = effect.Object.Need<SortingGroup>();
        effect.Attach(new SceneObject("Somebody"));
        // Set twice on purpose: collecting must bring back the layer from before both calls, not
        // the one from before the last.
        effect.SetSortingLayer("OnUI", 30);
        effect.SetSortingLayer("UI", 31);
        (effect.Transform.LocalScale, effect.Transform.LocalAngle) = (new Vector3(3), 40);
        effect.Simulate();
        Host.Step(3);
        Assert.True(effect.Object.IsActiveInTree && effect.Object.Need<Particles>().IsAlive);

        Factory.Collect(effect);
        // Collecting twice must not store the effect twice, or two callers would get the same
        // object; the last line of the test would show it.
        Factory.Collect(effect);
        Assert.False(effect.Object.IsActive || effect.Object.Need<Particles>().IsAlive);
        Assert.Equal(("Effect", 0), (group.DrawingLayer, group.Order));
        // Being attached to somebody and enlarged must leave no trace: the effect is back under
        // the factory, at its normal size and angle.
        Assert.Equal((Factory.Object, Vector3.One, 0), (effect.Object.Parent, effect.Transform.WorldScale, effect.Transform.LocalAngle));
        Assert.Same(effect, Factory.InstantiateEffect(EffectIdentifier.FX_APPEAR_S));
        Assert.NotSame(effect, Factory.InstantiateEffect(EffectIdentifier.FX_APPEAR_S));
    }

    [Fact]
    public void A_stage_that_closes_takes_back_its_own_effects_that_still_exist()
    {
        // Made independent of the stage, so it stays active when the stage closes.
        var kept = Factory.InstantiateEffectIndependent(EffectIdentifier.COIN_EFFECT);
        var own = Factory.InstantiateEffect(EffectIdentifier.COIN_EFFECT);
        var gone = Factory.InstantiateEffect(EffectIdentifier.INK_EFFECT);
        var cell = new SceneObject("Cell");
        gone.Attach(cell);
        foreach (var effect in new[] { kept, own, gone }) effect.Simulate();
        // Takes the attached effect with it, so the factory is left with one that no longer exists
        // and has to pass over it.
        cell.DestroyNow();

        Factory.OnCloseGameScene();
        Assert.Equal((true, false), (kept.Object.IsActive, own.Object.IsActive));
        Assert.True(Factory.Pop(EffectIdentifier.INK_EFFECT).Exists());
    }

    [Fact]
    public void An_effect_goes_back_in_time_but_never_by_the_plan_of_an_earlier_use()
    {
        var effect = Factory.InstantiateEffect(EffectIdentifier.CLEAR_TRAIL_EFFECT_NAME);
        effect.SimulateNCollect(1);
        Host.Step(30);
        // Returned early, with the first plan still open. That plan would fall due 15 to 35 steps
        // into the second use, which must still be active after 45 and gone after 65.
        Factory.Collect(effect);
        Assert.Same(effect, Factory.InstantiateEffect(EffectIdentifier.CLEAR_TRAIL_EFFECT_NAME));
        effect.SimulateNCollect(1);
        Host.Step(45);
        Assert.True(effect.Object.IsActive);
        Host.Step(20);
        Assert.False(effect.Object.IsActive);

        // Particles know best how long they take.
        var burn = Factory.InstantiateEffect(EffectIdentifier.BURN_EFFECT);
        burn.SimulateNCollect(5);
        // Waits for the particles' own duration, cut to whole steps, and two more, whatever time
        // was asked for above.
        Host.Step((int)(burn.Object.Need<Particles>().Duration * Clock.StepsPerSecond) + 2);
        Assert.False(burn.Object.IsActive);
    }

    [Fact]
    public void A_missing_effect_is_told_once_and_play_goes_on()
    {
        for (var i = 0; i < 2; i++)
        {
            // A name without an effect still gives an object, so callers need no check for null;
            // it just doesn't become active.
            var effect = Factory.InstantiateEffect("Nothing");
            effect.SetPosition(Vector3.Zero);
            effect.SimulateNCollect(1);
            Assert.False(effect.Object.IsActive);
        }
        Factory.Ready("Nothing", 2);
        // Two requests and a Ready for the same name leave a single line in the log.
        Assert.Contains("\"Nothing\"", Assert.Single(Logged));
        Assert.Equal((false, true), (Factory.ExistEffect("Nothing"), Factory.ExistEffect("inkeffect")));
    }
}
