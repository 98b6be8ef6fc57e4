/*
 * Drives the asset viewer as a developer would: pick a bundle, pick an asset, load, then clear.
 * The constructor opens the scene and steps once before the scene's manager is fetched. What was
 * loaded hangs below one of two pivots, so the checks look at both together.
 */
namespace Zorpa.Tests;

/// <summary>Developers look at assets one by one.</summary>
public sealed class BundleTestSceneTests : GameTest
{
    private readonly BundleTestSceneManager _scene;

    public BundleTestSceneTests()
    {
        Showcase.Open(Host, "scenes/BundleTestScene");
        Host.Step();
        _scene = Host.Scenes.Find<BundleTestSceneManager>()!;
    }

    /// <summary>
    /// An asset of null means that none is picked. The character row expects neither a thing below
    /// the pivots nor a message.
    /// </summary>
    [Theory]
    [InlineData("bubbles", "wenri_bubble", "Durva_Bubble(Clone)", false)]
    [InlineData("specialbubbles", "milk", "Milk(Clone)", false)]
    [InlineData("effect", "ingame_coinfx", "Ingame_CoinFX(Clone)", false)]
    [InlineData("mission", "leaf_mission", "Leaf_Mission(Clone)", false)]
    [InlineData("character", "wenri", null, false)]
    [InlineData("ingameview", "ingame_hammer", null, true)]
    [InlineData("town", null, null, true)]
    public void Whatever_is_picked_is_shown_or_told(string bundle, string? asset, string? shown, bool isTold)
    {
        // Something is loaded beforehand, so in the later rows the check also shows that the
        // second load cleared the first away.
        Load("bubbles", "durva_bubble");
        Load(bundle, asset);
        var things = _scene.BundlePivot.Children.Concat(_scene.BundleUIPivot.Children).Select(thing => thing.Name);
        Assert.Equal(shown is null ? [] : [shown], things, StringComparer.OrdinalIgnoreCase);
        Assert.Equal(isTold, _scene.Message.Object.IsActive);

        _scene.ClearButton.Click();
        Host.Step();
        Assert.Empty(_scene.BundlePivot.Children.Concat(_scene.BundleUIPivot.Children));
        Assert.Empty(Logged);
    }

    private void Load(string bundle, string? asset)
    {
        Pick(_scene.BundleList, bundle);
        if (asset is not null) Pick(_scene.AssetList, asset);
        _scene.LoadButton.Click();
        Host.Step();
    }

    private void Pick(DropDown list, string name)
    {
        Host.Tap(list.Object);
        Host.Step();
        // The button lies above the text in the object tree, and the list must be open for a step
        // before its entries are looked up.
        list.List.Object.FindAll<Text>().Find(text => text.Value == name)!.Object.FindAbove<Button>()!.Click();
        Host.Step();
        Assert.Equal((name, false), (list.Words.Value, list.IsOpen));
    }
}
