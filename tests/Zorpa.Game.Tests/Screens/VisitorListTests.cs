/*
 * Walks through the visitor list: choosing a companion, turning pages, filling the gauge of
 * copies, and the trip to a skill preview and back. The list can be opened alone or through
 * HomeEntryPopup.ChangeCharacter, which hides the popup until the list is closed. Tests therefore
 * check both what the list shows and what it returns to. CharacterManager holds the visitors, so
 * they are added before the list is opened.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>The list of all visitors, which leads to the preview of a skill and into stages.</summary>
public sealed class VisitorListTests : StageEndTest
{
    private static readonly string[] Costumes =
        ["wenri_picnic", "pesko_captain", "durva_knight", "brumi_scout", "gavri_festival"];

    private static HomeCharacterList List => UIManager.GetUI<HomeCharacterList>()!;
    private static Slider Gauge => List.Object.FindNamed("Gauge")!.Need<Slider>();

    [Fact]
    public void Whoever_is_chosen_comes_along_into_the_next_stage()
    {
        CharacterManager.AddCharacter("pesko_basic", 1);
        var popup = UIManager.ShowUI<HomeEntryPopup>()!;
        popup.ChangeCharacter();
        Assert.Equal(("wenri_basic", false), (List.CurrentSelectedCharId, popup.IsActive));
        // A click alone only looks at the visitor. It takes "Choose" to send the request, after
        // which that button gives way to the "Chosen" mark.
        Slot("pesko_basic").Need<Button>().Click();
        Assert.Equal("Pesko", Words(List, "Name"));
        Click(List, "Choose");
        Wait(1);
        Assert.Contains("/api/character/ingame?charId=pesko_basic", Backend.Paths);
        Assert.Equal((null, true, true), (Words(List, "Choose"), List.IsUse, Words(List, "Chosen") is not null));

        // Closing the list brings the popup back, and it must already hold the new visitor.
        List.OnClickClose();
        Assert.Equal((true, "pesko_basic"), (popup.IsActive, popup.Object.Find<CharacterHolder>()!.Character!.CharacterId));
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_finger_turns_the_pages_and_the_visitor()
    {
        foreach (var costume in Costumes) CharacterManager.AddCharacter(costume, 1);
        UIManager.ShowUI<HomeCharacterList>();
        Host.Step(2);
        // Only the presence of the arrows matters, so any words on one are replaced by its name
        // before comparing. The first page has no way back.
        Assert.Equal((null, "Next", 2), (Words(List, "Previous"), Words(List, "Next") is null ? null : "Next", Dots().Count()));
        // A quick stroke to the left turns to the next page, which is the last, so the arrows and
        // dots swap.
        Host.Drag(new Vector2(500, 400), new Vector2(200, 400), seconds: 0.15f);
        Host.Step(60);
        Assert.Equal(("Previous", null), (Words(List, "Previous") is null ? null : "Previous", Words(List, "Next")));
        Assert.Equal([false, true], Dots());

        var holder = List.Object.Find<CharacterHolder>()!;
        List.OnSelectItem("pesko_captain");
        // Starts 45 pixels left of the visitor's middle, so that the stroke of 90 pixels is
        // centred on it.
        var stage = Host.MainCamera!.WorldToScreen(holder.Transform.Position) + new Vector2(-45, 100);
        Host.Drag(stage, stage + new Vector2(90, 0), seconds: 0.5f);
        // For a turn about the upright axis, Y is the sine of half the angle. About -0.707 gives
        // -45 degrees, doubled -90, so a pixel turns the visitor by one degree.
        Assert.Equal(-90, float.RadiansToDegrees(2 * MathF.Asin(holder.Transform.LocalRotation.Y)), 1f);

        static IEnumerable<bool> Dots() =>
            from dot in List.Object.FindNamed("Dots")!.Children where dot.IsActive select dot.FindNamed("on").Exists();
    }

    [Fact]
    public void Copies_that_came_since_the_last_look_fill_the_gauge_once()
    {
        CharacterManager.AddCharacter("wenri_basic", 3);
        CharacterManager.AddCharacter("wenri_basic", 4);
        UIManager.ShowUI<HomeCharacterList>();
        var before = Gauge.Value;
        Wait(0.25f);
        var between = Gauge.Value;
        Wait(1);
        // The gauge starts empty, is about halfway after a quarter of a second, and ends at 0.8.
        Assert.Equal((0, true, 0.8f, "80%"), (before, between is > 0.3f and < 0.5f, Gauge.Value, Gauge.Object.Find<Text>()!.Value));
        // Focusing the same visitor again must not start the filling over, so the value is read at
        // once, without a step in between.
        List.FocusInGameCharacter();
        Assert.Equal(0.8f, Gauge.Value);
    }

    /// <summary>The visit goes on when the player comes back from the preview, with all that was seen before it.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void The_way_through_a_preview_leads_back_to_where_the_player_came_from(bool seesAll, int stillNew)
    {
        SampleTown.Open(Host);
        Wait(3);
        foreach (var id in Costumes.Append("gavri_basic")) CharacterManager.AddCharacter(id, 1);
        var popup = UIManager.ShowUI<HomeEntryPopup>()!;
        popup.ChangeCharacter();
        // Visitors count as new until their page has been seen. With the second page left out, one
        // of them must still be new after the trip.
        if (seesAll)
        {
            List.OnClickNextPage();
            Wait(1);
        }
        Click(List, "Preview");
        // The preview is a scene of its own and takes a while to load. On a timeout the log
        // becomes the failure message.
        Assert.True(Host.StepUntil(() => Host.Scenes.Find<SkillPreviewGame>().Exists(), 600), string.Join('\n', Logged));
        Wait(4);
        Host.Scenes.Find<SkillPreviewGame>()!.GoBack();
        Host.Step(2);
        // The top bar stays hidden while the list is open and returns only when the list is
        // closed.
        Assert.Equal((true, false, false), (List.IsActive, UIManager.IsActivated<HomeTopBar>(), SkillPreviewGame.IsBusy));

        List.OnClickClose();
        Assert.Equal((true, true, false), (popup.IsActive, UIManager.IsActivated<HomeTopBar>(), List.IsActive));
        Assert.Equal(stillNew, CharacterManager.GetNewCharacterCount());
        Assert.Empty(Logged);
    }

    /// <summary>
    /// Slots are told apart by the name of their picture's sprite. One without a picture or sprite
    /// compares as null and is passed over; if none matches, the access to its object throws.
    /// </summary>
    private static SceneObject Slot(string group) => List.Object.FindAll<HomeCharacterListItem>()
        .Find(item => item.Object.FindNamed("Picture")?.Need<Image>().Sprite?.Name.Contains(group) == true)!.Object;
}
