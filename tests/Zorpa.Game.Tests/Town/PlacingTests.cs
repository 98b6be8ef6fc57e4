/*
 * Follows a decoration from the player's choice to the server's answer, and back again when the
 * answer is no. The constructor opens a town with the bench placed and puts an unplaced swing in
 * the inventory, so both compete for one spot. Placed reads the inventory while Spot shows the
 * actor in the scene, and the two must agree after a refusal.
 */
namespace Zorpa.Tests;

/// <summary>What the player places, and what the server thinks of it.</summary>
public sealed class PlacingTests : ServerTest
{
    private static Inventory Inventory => AppDirector.Player!.Inventory;
    private static SpotActor Spot => HomeTownManager.GetActor<SpotActor>("meadow_rest")!;

    /// <summary>
    /// Decorations without master data drop out here, since a null never equals the id of the spot.
    /// </summary>
    private static IEnumerable<string> Placed =>
        Inventory.Decos.Where(deco => deco.Status && MasterData.GetDeco(deco.Id)?.Spot_Id == Spot.Id).Select(deco => deco.Id);

    public PlacingTests()
    {
        SampleTown.Open(Host, decos: "meadow_bench");
        Inventory.AddDeco("meadow_swing", status: false, closed: false);
        Server.Cookie = "somebody";
    }

    [Theory]
    [InlineData(200, "meadow_swing")]
    [InlineData(400, "meadow_bench")]
    public void WhatTheServerRefusesGivesItsPlaceBack(int answer, string placed)
    {
        Backend.Answer = _ => new Answer(answer);
        Home.Town!.SwitchDeco(Spot, "meadow_swing");
        // The inventory switches before any answer has come; Wait then lets the reply confirm or
        // undo it.
        Assert.Equal(["meadow_swing"], Placed);
        Wait();
        // One path also after a refusal: the bench returns without a second request.
        Assert.Equal(["/api/deco/setting/?decoId=meadow_swing"], Backend.Paths);
        Assert.Equal([placed], Placed);
        if (answer != 200) Assert.Equal((placed, true), (Spot.AttachedActor?.Id, Spot.AttachedActor?.Actived));
        Assert.Equal(answer != 200, Host.Scenes.Find<ImagePopup>().Exists());
    }

    [Fact]
    public void WhatIsNotSoldAfterAllIsPaidBack()
    {
        var stars = AppDirector.Player!.Wallet.Stars;
        // The star is taken by hand because the building below sends no request; paid: 1 must
        // bring back exactly this one.
        AppDirector.Player.UseGoods(SellType.star, 1);
        Home.Town!.BuildDecoWithNoRequest(Spot, "meadow_swing");
        Assert.True(HomeTownManager.IsDecoBuilding);
        Host.Step(3);
        Home.Town.TakeBackDeco("meadow_swing", errorCode: 1808, paid: 1);
        Assert.Equal((stars, false), (AppDirector.Player.Wallet.Stars, HomeTownManager.IsDecoBuilding));
        Assert.Null(Inventory.GetDeco("meadow_swing"));
        Assert.Equal(["meadow_bench"], Placed);
    }
}
