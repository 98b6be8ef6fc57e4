/*
 * Checks how sprites in a scene are hidden, shown again, moved between drawing layers and timed
 * while they animate. Thing builds a scene object with an Image and a Picture, and the tests call
 * the base class through that Picture. Delays pass only as Host.Step is called, 60 steps to a
 * second.
 */
using System.Numerics;

namespace Zorpa.Tests;

public sealed class SceneObjectBaseTests : GameTest
{
    [Fact]
    public void What_is_removed_counts_towards_goals_only_where_a_stage_exists()
    {
        // Removal with no delay switches the object off at once, and while no Game exists it
        // brings no StageClearManager into being.
        Thing("now").RemoveSelf(0);
        Assert.False(Host.Scenes.FindNamed("now", withInactive: true)!.IsActive);
        Assert.Null(Host.Scenes.Find<StageClearManager>());

        Assert.True(Game.Instance.Exists());
        var later = Thing("later");
        // The manager is there as soon as removal is asked for, but the object stays on until the
        // delay is over: 0.3 s is 18 steps, so it is active after 16 and gone after 19.
        later.RemoveSelf(0.3f);
        Assert.NotNull(Host.Scenes.Find<StageClearManager>());
        Host.Step(16);
        Assert.True(later.Object.IsActive);
        Host.Step(3);
        Assert.False(later.Object.IsActive);

        later.Transform.LocalAngle = 90;
        later.Active();
        Assert.Equal((true, Quaternion.Identity), (later.Object.IsActive, later.Transform.Rotation));
    }

    [Theory]
    [InlineData("Bubble", "TutorialBubble")]
    [InlineData("Cover", "TutorialCover")]
    [InlineData("SkillPreviewScene", "SkillPreviewScene")]
    [InlineData("", "TutorialDefault")]
    public void A_tutorial_raises_pictures_above_its_cover_and_lowers_them_again(string layer, string raised)
    {
        var thing = Thing("thing", layer);
        var before = thing.SortLayerName;
        // Restoring without an earlier raise must change nothing. Raising twice must not add the
        // prefix twice, and one restore undoes both.
        thing.RestoreHigherOrder();
        Assert.Equal(before, thing.SortLayerName);
        thing.PullUpToHigherLayer();
        thing.PullUpToHigherLayer();
        Assert.Equal(raised, thing.SortLayerName);
        thing.RestoreHigherOrder();
        Assert.Equal(before, thing.SortLayerName);
        Assert.Equal("Tutorial", BaseAnimatingSprite.GetNormalLayerName("Tutorial"));
    }

    [Fact]
    public void A_flower_pot_is_raised_with_all_of_its_pictures()
    {
        var pot = new SceneObject("pot");
        // The child is inactive, so the pot has to look for pictures in hidden objects too.
        var hidden = new SceneObject("flower", pot) { IsActive = false };
        Image[] pictures = [pot.Add<Image>(), hidden.Add<Image>()];
        (pictures[0].DrawingLayer, pictures[1].DrawingLayer) = ("Bubble", "Cover");
        var flowerPot = pot.Add<FlowerPot>();
        flowerPot.PullUpToHigherLayer();
        Assert.Equal(["TutorialBubble", "TutorialCover"], pictures.Select(picture => picture.DrawingLayer));
        flowerPot.RestoreHigherOrder();
        Assert.Equal(["Bubble", "Cover"], pictures.Select(picture => picture.DrawingLayer));
    }

    [Fact]
    public void The_rest_of_a_repeating_state_is_that_of_its_present_round()
    {
        var visitor = Host.Assets.Load<ObjectTemplate>("character/wenri/wenri_basic").Instantiate().Add<Picture>();
        // 3.25 rounds leave a quarter of the present round played, so three quarters of its length
        // remain.
        visitor.PlayAnimation("Idle", 3.25f);
        Assert.True(visitor.GetCurrentAnimationTime() > 0);
        Assert.Equal(visitor.GetCurrentAnimationTime() * 0.75f, visitor.GetCurrentAnimationRemainTime(), 3);

        visitor.PlayAnimationSafe("Walk", 0.5f, 2);
        // Tap is asked for after Walk, yet 31 steps later, just over half a second, Walk is what
        // plays.
        visitor.PlayAnimation("Tap");
        Host.Step(31);
        Assert.True(visitor.IsCurrentAnimationName("Walk"));
    }

    private static Picture Thing(string name, string layer = "")
    {
        var thing = new SceneObject(name);
        thing.Add<Image>().DrawingLayer = layer;
        return thing.Add<Picture>();
    }

    private sealed class Picture : BaseAnimatingSprite;
}
