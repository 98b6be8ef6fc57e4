/*
 * Drives the decoration editor by tapping its rows and its Ok and Cancel buttons, then compares
 * what stands in the town, the stars in the wallet and the paths the backend was asked for. The
 * constructor opens the editor on the spot meadow_rest, so a test about the garden has to switch
 * the type before it can choose a garden decoration. Choosing only previews; Ok is what reaches
 * the server, and the checks made before the next Wait see the state the game has set by itself,
 * without the answer.
 */
using System.Numerics;
using PB.Item;

namespace Zorpa.Tests;

/// <summary>The bench stands in the town, the swing is in store, and there are five stars for the rest.</summary>
public sealed class DecoEditTests : ServerTest
{
    private readonly HomeDecoEdit _editor;

    public DecoEditTests()
    {
        SampleTown.Open(Host, 31, "meadow_bench");
        Player.Inventory.AddDeco("meadow_swing", status: false, closed: false);
        Player.Wallet.SetStar(5);
        Server.Cookie = "somebody";
        // Cuts the id out of the path: "/api/deco/buy?decoId=meadow_arch" gives "meadow_arch". The
        // one star in the reply differs from the three the game works out by itself, so a test can
        // tell whose number is in the wallet. Other calls get a plain 200.
        Backend.Answer = call => call.Path.StartsWith("/api/deco/buy", StringComparison.Ordinal)
            ? new Answer(200, new PBBuyDecoResponse { UserDeco = new PBUserDeco { DecoId = call.Path.Split('=')[1] }, Star = 1 })
            : new Answer(200);
        UIManager.PushState();
        _editor = UIManager.ShowUI<HomeDecoEdit>()!;
        _editor.SetSpotType("rest", "meadow_rest", "meadow_bench");
        Wait(1);
    }

    private static Player Player => AppDirector.Player!;
    private static SpotActor Spot(string id) => HomeTownManager.GetActor<SpotActor>(id)!;

    /// <summary>What is seen of a place.</summary>
    private static string? Shown(string spot) => Spot(spot).ChildActor is { Actived: true } actor ? actor.Id : null;

    /// <summary>
    /// Finds only rows that are listed at the moment. A decoration of another type gives no row and
    /// the test breaks off here, so ChooseType has to come first.
    /// </summary>
    private void Choose(string deco)
    {
        Host.Tap(Host.Scenes.FindAll<HomeDecoEditDecoItem>().Find(row => row.Data.Id == deco)!.Object);
        Wait(1);
    }

    private void ChooseType(string type)
    {
        Host.Tap(Host.Scenes.FindAll<HomeDecoEditSpotTypeItem>().Find(row => row.Data.Id == type)!.Object);
        Wait(1);
    }

    [Fact]
    public void WhatIsInStoreIsLookedAtAndThenTakesItsPlace()
    {
        Assert.False(_editor.GetDecoButtons().IsActive);
        Choose("meadow_swing");
        Assert.Equal(("meadow_swing", true), (Shown("meadow_rest"), _editor.GetDecoButtons().IsActive));
        // The preview is the game's own affair: the swing is already seen on its place, yet
        // nothing has been sent.
        Assert.Empty(Backend.Calls);

        // Cancel takes back the preview but leaves the editor open, so the same row can be chosen
        // again below.
        Host.Tap(_editor.GetDecoButtons().FindNamed("Cancel")!);
        Assert.Equal(("meadow_bench", false), (Shown("meadow_rest"), _editor.GetDecoButtons().IsActive));

        Choose("meadow_swing");
        Host.Tap(_editor.GetDecoButtons().FindNamed("Ok")!);
        Wait();
        // The swing is owned already, so it is only set and not bought, and all five stars remain.
        Assert.Equal(["/api/deco/setting/?decoId=meadow_swing"], Backend.Paths);
        Assert.Equal(("meadow_swing", 5, false), (Shown("meadow_rest"), Player.Wallet.Stars, _editor.IsActive));
        Assert.True(Home.EnableGlobalAction);
    }

    [Fact]
    public void ANameThatIsTooLongRunsWhereThePlayerIsAndEndsInDotsElsewhere()
    {
        ChooseType("garden");
        var (row, group) = (Host.Scenes.Find<HomeDecoEditHeaderItem>()!, Host.Scenes.Find<HomeDecoEditHeaderScrollList>()!);
        var name = row.Object.FindNamed("Name")!;
        // The name is read before its frame shrinks, because the text itself is changed to fit.
        var (words, usual) = (name.Need<Text>(), name.Need<Text>().Value);
        // A frame only 100 wide is what makes this name too long.
        name.Parent!.Area!.Resize(new(100, 50));
        group.Select(row.Index);
        Wait(1);
        // Only the beginning is compared, since a running name may be followed by more text.
        Assert.StartsWith(usual, words.Value);
        // The text has run 50 to 70 units to the left by now; a name that stands still would fail.
        Assert.InRange(name.Area!.AnchoredPosition.X, -70, -50);
        // No row has the index -1, so this leaves none selected.
        group.Select(-1);
        Assert.EndsWith("..", words.Value);
        // The lower bound rules out an empty text, the upper one is the width of the frame.
        Assert.InRange(words.PreferredWidth, 1, 100);
    }

    [Fact]
    public void WhatIsBoughtIsPaidAndBuiltAtOnce()
    {
        ChooseType("garden");
        Choose("meadow_arch");
        Host.Tap(_editor.GetDecoButtons().FindNamed("Ok")!);
        // Checked without a Wait: the price of two is taken at once, 5 - 2 = 3, and the building
        // has begun before the answer is dealt with.
        Assert.Equal((3, true), (Player.Wallet.Stars, HomeTownManager.IsDecoBuilding));
        Assert.True(UIManager.IsActivated<HomeDecoDeduction>());
        Wait();
        // The order counts: the arch is set on its place only after it has been bought.
        Assert.Equal(["/api/deco/buy?decoId=meadow_arch", "/api/deco/setting/?decoId=meadow_arch"], Backend.Paths);
        // The wallet now holds the server's one star instead of the three reckoned before.
        Assert.Equal(("meadow_arch", 1, true), (Shown("meadow_garden"), Player.Wallet.Stars, HomeDecoEdit.CheckDecoIsEnabled("meadow_arch")));
        Assert.False(UIManager.IsActivated<HomeDecoDeduction>());
    }

    [Fact]
    public void WhatTheServerDoesNotSellIsGoneAndPaidBack()
    {
        var before = Shown("meadow_garden");
        // Replaces the answers from the constructor, so that the purchase is refused.
        Backend.Answer = _ => new Answer(400);
        ChooseType("garden");
        Choose("meadow_arch");
        Host.Tap(_editor.GetDecoButtons().FindNamed("Ok")!);
        Wait();
        // After a refusal the setting call must not follow.
        Assert.Equal(["/api/deco/buy?decoId=meadow_arch"], Backend.Paths);
        // Both things done in advance are undone: the spot shows what it did before, and the stars
        // are back at five.
        Assert.Equal((before, 5), (Shown("meadow_garden"), Player.Wallet.Stars));
        Assert.Null(Player.Inventory.GetDeco("meadow_arch"));
    }

    [Fact]
    public void WithTooFewStarsNothingIsAsked()
    {
        // The arch costs two, as the purchase test shows with 5 becoming 3, so one star is not
        // enough.
        Player.Wallet.SetStar(1);
        var before = Shown("meadow_garden");
        ChooseType("garden");
        Choose("meadow_arch");
        Host.Tap(_editor.GetDecoButtons().FindNamed("Ok")!);
        Assert.Equal(Localizator.ToLocalString("#ui_deco_msg_starshortage"), Read<BaseDialogue>());
        Assert.Empty(Backend.Calls);
        // The preview is withdrawn along with its buttons, while the editor stays open for another
        // choice.
        Assert.Equal((before, 1, false), (Shown("meadow_garden"), Player.Wallet.Stars, _editor.GetDecoButtons().IsActive));
        Assert.True(_editor.IsActive);
    }

    /// <summary>The shop, for example, covers it for a while.</summary>
    [Fact]
    public void ItComesBackAsItWas()
    {
        Choose("meadow_swing");
        UIManager.PushState();
        UIManager.CloseAll();
        // While the editor is covered, the town shows what really stands there and can be used
        // again.
        Assert.Equal(("meadow_bench", true), (Shown("meadow_rest"), Home.EnableGlobalAction));
        UIManager.PopState();
        Wait(1);
        // The preview that was never confirmed returns too, with its buttons, and the town is
        // locked once more.
        Assert.Equal(("meadow_swing", false, true), (Shown("meadow_rest"), Home.EnableGlobalAction, _editor.GetDecoButtons().IsActive));
    }

    /// <summary>It would open once more, and have to be closed twice.</summary>
    [Fact]
    public void TheSignAboveItDoesNotHearFingers()
    {
        _editor.SetSpotType("garden", "meadow_garden", "");
        Wait(1);
        var sign = Spot("meadow_garden").AttachedActor!.Object;
        var finger = Host.MainCamera!.WorldToScreen(sign.Need<TouchShape>().Center);
        // Starting and ending on one point makes this a long press. That the sign is returned
        // proves the finger did meet it, so the test can't pass by missing.
        Assert.Equal(sign, Host.Drag(finger, finger, 1.2f));
        // One close has to be enough; an editor opened again by the sign would still be active
        // after it.
        _editor.OnClickClose();
        Wait(1);
        Assert.False(_editor.IsActive);
    }

    [Fact]
    public void TheChosenPlaceStaysInViewWhenTheWindowChanges()
    {
        Choose("meadow_swing");
        // The widest one shows the whole town, and its middle is elsewhere.
        foreach (var width in (int[])[2700, 640])
        {
            Host.Display.Resize(new Vector2(width, 1136));
            Wait(2);
        }
        // Measured only after both sizes, so the narrow window is reached by way of the wide one.
        // The focus point of the spot must lie where the editor keeps its holder.
        var place = _editor.ActorHolder.Transform.Position.AsVector2();
        Assert.True(Vector2.Distance(place, Spot("meadow_rest").FocusPoint!.Transform.Position.AsVector2()) < 0.1f);
        Assert.True(_editor.GetDecoButtons().IsActive);
    }

    /// <summary>What the player hasn't come far enough for is nowhere in it.</summary>
    [Fact]
    public void PlacesFoldAndListWhatIsOpen()
    {
        Assert.Equal("rest garden wonder", string.Join(' ', Host.Scenes.FindAll<HomeDecoEditSpotTypeItem>().Select(row => row.Data.Id)));
        var places = Host.Scenes.FindAll<HomeDecoEditHeaderItem>();
        Assert.Equal("meadow_rest square_rest", string.Join(' ', places.Select(row => row.Data.Id)));
        var lower = places[1].Transform.Position.Y;
        Host.Tap(places[0].Object.FindNamed("Header")!);
        // With the first place folded, only the decorations of the second are listed.
        Assert.Equal("square_bench square_swing", string.Join(' ', Host.Scenes.FindAll<HomeDecoEditDecoItem>().Select(row => row.Data.Id)));
        // Y grows upwards, so the second header has moved up into the freed room.
        Assert.True(places[1].Transform.Position.Y > lower);
        Host.Tap(places[0].Object.FindNamed("Header")!);
        Assert.Equal(lower, places[1].Transform.Position.Y, 0.01f);
        // Folding and unfolding must not lose which decoration is marked as the present one.
        Assert.True(Host.Scenes.FindAll<HomeDecoEditDecoItem>().Find(row => row.Data.Id == "meadow_bench")!.Selected);
    }
}
