/*
 * Checks how a character's body looks and moves while it passes from place to place. Take gets a
 * body from CharacterManager and sets it up with InitInGame. The tests then change its state and
 * step the host, since animation and light move on with the steps. Head finds the image whose grey
 * and light they read.
 */
using System.Numerics;

namespace Zorpa.Tests;

public sealed class CharacterBodyTests : TableTest
{
    private const string Rare = "ozzi_basic";

    /// <summary>
    /// The table holds one character, of grade 3, and gavri_basic is not in it. Two dollar signs
    /// make {{Rare}} the placeholder, so the single braces stay JSON.
    /// </summary>
    public CharacterBodyTests() => Load(("Character/char_list", $$"""
        [{ "char_no": 1, "char_id": "{{Rare}}", "char_group_id": "ozzi", "max_level": 3, "grade": 3, "enable": true }]
        """));

    [Fact]
    public void Who_is_not_there_yet_stands_as_a_grey_statue_until_the_player_has_it()
    {
        var body = Take("gavri_basic");
        var animator = body.Object.Find<Animator>()!;
        body.SetNoHaveCharacter();
        Assert.True(Head(body).IsGrey);
        Host.Step(30);
        var pose = animator.Progress;
        Host.Step(30);
        // A statue doesn't move: 30 steps leave the animation where it was.
        Assert.Equal(pose, animator.Progress);

        body.SetHaveCharacter();
        Assert.False(Head(body).IsGrey);
        // Going through both states again must leave the animation at its usual pace, neither
        // stopped nor sped up, which the range after 30 steps checks.
        body.SetNoHaveCharacter();
        body.SetHaveCharacter();
        Host.Step(30);
        Assert.InRange(animator.Progress, 0.15f, 0.3f);
    }

    [Fact]
    public void Left_alone_it_breathes_three_times_between_two_whims()
    {
        var body = Take("gavri_basic");
        body.PlayAnimationLoop(waitsForCurrent: false);
        var animator = body.Object.Find<Animator>()!;
        var (states, progress) = (new List<string>(), float.MaxValue);
        for (var step = 0; step < 40 * Clock.StepsPerSecond; step++)
        {
            // Progress falls back when a run begins, so one Idle after another is counted too.
            // Starting from MaxValue makes the very first run count.
            if (animator.Progress < progress) states.Add(animator.State!);
            progress = animator.Progress;
            Host.Step();
        }
        // Four runs make a round, three of Idle and one whim. The last round may be cut off when
        // the 40 seconds end, so it is left out.
        Assert.All(states.Chunk(4).SkipLast(1), round =>
        {
            Assert.Equal(["Idle", "Idle", "Idle"], round[..3]);
            Assert.Contains(round[3], new[] { "Good", "Tap", "Bored" });
        });

        // Once the loop is stopped, no Idle or whim may take the place of Walk, even after 600
        // steps.
        body.StopAnimationLoop();
        body.PlayAnimation("Walk");
        Host.Step(600);
        Assert.Equal("Walk", animator.State);
    }

    [Fact]
    public void A_finger_lifts_it_off_its_shadow_and_puts_it_down_again()
    {
        var body = Take("gavri_basic");
        body.InitHome();
        var shadow = body.Object.GetFindPoint(FindPointType.SHADOW)!.Transform;
        var (size, bodySize) = (shadow.LocalScale.X, body.Transform.LocalScale.X);

        body.DragIngShadow(1);
        // Lifted by 1, the body doubles while its shadow shrinks to a quarter and sinks by 1. The
        // comparison is exact, which works because factors of 2 and 4 lose nothing in a float.
        Assert.Equal((size / 4, -1, bodySize * 2), (shadow.LocalScale.X, shadow.LocalPosition.Y, body.Transform.LocalScale.X));
        body.DragExitShadow();
        Assert.Equal((size, 0, bodySize), (shadow.LocalScale.X, shadow.LocalPosition.Y, body.Transform.LocalScale.X));
    }

    [Fact]
    public void A_balloon_can_be_touched_like_the_head_below_it()
    {
        var body = Take("gavri_basic");
        var head = body.GetHudOffset();
        var above = head + Vector3.UnitY;
        // The normal collider ends between a point just short of the head's offset and one a unit
        // above it.
        Assert.Equal((true, false), (body.CurrentCollider.Contains(head * 0.99f), body.CurrentCollider.Contains(above)));
        body.SetBalloonCollider();
        Assert.True(body.CurrentCollider.Contains(above));
        // The offset must stay at the head although the collider has grown, or what is placed
        // there would move up.
        Assert.Equal(head, body.GetHudOffset());
        body.SetNormalCollider();
        Assert.False(body.CurrentCollider.Contains(above));
    }

    [Fact]
    public void The_rarest_have_one_aura_which_goes_along_to_every_place()
    {
        var body = Take(Rare);
        body.InitHome();
        body.InitUi();
        // Take has already called InitInGame, so this is the third place. An aura added at each
        // would make three; there must be one, on the layer of the last place.
        var aura = Assert.Single(body.Object.FindAll<EffectIdentifier>());
        Assert.Equal("OnUI", aura.Object.Get<SortingGroup>()!.DrawingLayer);

        var other = Take("gavri_basic");
        other.InitHome();
        Assert.Empty(other.Object.FindAll<EffectIdentifier>());
        // Having no entry in the table is no error for gavri_basic.
        Assert.Empty(Logged);
    }

    [Fact]
    public void Who_comes_back_from_one_place_is_as_new_in_the_next()
    {
        var body = Take("gavri_basic");
        body.PlaySelect();
        Host.Step(20);
        Assert.InRange(Head(body).Light, 0.2f, 0.6f);
        body.StopSelect();
        Assert.Equal(0, Head(body).Light);

        body.PlayFlash(0.1f, 1, 0.1f);
        Host.Step(30);
        Assert.Equal(1, Head(body).Light);
        // The flash is at full light when the body goes back to the pool. Collecting has to end it
        // and clear the light, or the next Take, which gets a used body, would show it.
        CharacterManager.CollectCharacter(body);
        Host.Step(30);
        Assert.Equal(0, Head(Take("gavri_basic")).Light);
    }

    private static CharacterBody Take(string id)
    {
        var body = CharacterManager.InstantiateCharacter(id)!;
        body.InitInGame();
        return body;
    }

    private static Image Head(CharacterBody body) => body.Object.FindNamed("skull", withInactive: true)!.Need<Image>();
}
