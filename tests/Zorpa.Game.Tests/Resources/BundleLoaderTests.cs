/*
 * Checks how bundles are opened, chosen, replaced and closed. A test writes built-in or downloaded
 * bundles, calls EndDownload to put the downloaded ones in force, and then looks through
 * QuentaResources or the loader at what is shown. Templates differ in their names, so the name of
 * a copy tells which bundle it came from.
 */
namespace Zorpa.Tests;

public sealed class BundleLoaderTests : ResourceTest
{
    private static IAssetBundleLoader Loader => AssetBundleLoader.Instance;

    [Fact]
    public void A_bundle_opens_with_all_it_needs_and_shows_its_parts()
    {
        BuiltIn("kit", ("Button", "<template name='Old'/>"));
        Download("kit", [], ("Button", "<template name='New'><object name='Label'/></template>"));
        Download("ui", ["kit"], ("Pause", "<template name='Pause'><use template='Button' name='Resume'/></template>"));
        EndDownload();

        // Resume is made from Button, and Label exists in the downloaded kit alone, so finding it
        // proves that the dependency was opened and taken from the download.
        Assert.NotNull(QuentaResources.UI_ByName("Pause")!.At("Resume/Label"));
        Assert.Equal(["bundles/kit", "bundles/ui"], Loader.GetOpenedAssetBundles().Order());
        // A new scene starts with no bundles of its own, though the two stay open until ui is
        // closed. Closing ui then takes kit with it.
        Host.Scenes.Enter("Next", []);
        Assert.Empty(Loader.GetOpenedAssetBundlesOnThisScene());
        Loader.CloseAssetBundle("bundles/ui");
        Assert.Empty(Loader.GetOpenedAssetBundles());
    }

    [Theory]
    [InlineData("kit")]
    [InlineData("ui")]
    public void A_damaged_bundle_is_not_opened_nor_what_needs_it(string damaged)
    {
        BuiltIn("kit", ("Button", "<template name='Button'/>"));
        BuiltIn("ui", ("Pause", "<template name='Old'/>"));
        Download("kit", [], ("Button", "<template name='Button'/>"));
        Download("ui", ["kit"], ("Pause", "<template name='New'><use template='Button'/></template>"));
        EndDownload();
        var file = Path.Combine(DownloadFolder, "bundles", damaged);
        // OpenWrite does not shorten the file, so one byte changes and the size stays the same.
        using (var stream = File.OpenWrite(file)) stream.WriteByte(1);

        Assert.Equal("Old(Clone)", QuentaResources.UI_ByName("Pause")!.Name);
        // Both cases fall back to the built-in screen, but the message about dependents is due
        // only when kit is the damaged one.
        Assert.Equal(damaged == "kit", Logged.Exists(text => text.Contains("bundles/kit, bundles/ui can't be used without it")));
    }

    [Fact]
    public void The_wanted_variant_stands_in_for_a_bundle_also_where_others_need_it()
    {
        Host.Language = "ja";
        // No bundle exists for th, so ja is next; kit.en is not among the wanted variants. The ui
        // bundle names plain kit as its need and must get kit.ja.
        ResourceConfiguration.variants = ["th", "ja"];
        Download("kit.ja", [], ("Title", "<template name='Ja'/>"));
        Download("kit.en", [], ("Title", "<template name='En'/>"));
        Download("ui", ["kit"], ("Pause", "<template name='Pause'><use template='Title'/></template>"));
        EndDownload();

        Assert.Equal("Ja", Assert.Single(QuentaResources.UI_ByName("Pause")!.Children).Name);
        // Neither the capital in the bundle's name nor the small letter in the asset's gets in the
        // way.
        Assert.Equal("Ja", Loader.LoadAsset<ObjectTemplate>("bundles/Kit", "title")!.Name);
    }

    [Fact]
    public void A_folder_can_be_a_part_of_the_bundle_above_it()
    {
        Download("home/town1", [], ("Town1", "<template name='Town1'/>"), ("Zone1/Zone1", "<template name='Zone1'/>"));
        EndDownload();
        Assert.Equal("Town1(Clone)", QuentaResources.HomeInstance("Town1", "Town1")!.Name);
        // No bundle home/town1/zone1 exists, so the asset is found as Zone1/Zone1 in the bundle of
        // the folder above.
        Assert.Equal("Zone1(Clone)", QuentaResources.HomeInstance("Town1/Zone1", "Zone1")!.Name);
    }

    [Fact]
    public void A_download_replaces_what_is_open_once_it_has_ended()
    {
        foreach (var (before, after) in new[] { ("", "One"), ("One", "Two") })
        {
            Download("ui", [], ("Pause", $"<template name='{after}'/>"));
            // In the second round Two is already written but not yet in force, so One must still
            // be shown.
            if (before != "") Assert.Equal($"{before}(Clone)", QuentaResources.UI_ByName("Pause")!.Name);
            EndDownload();
            Assert.Equal($"{after}(Clone)", QuentaResources.UI_ByName("Pause")!.Name);
        }
    }

    [Fact]
    public void A_downloaded_scene_loads_while_the_game_goes_on()
    {
        Download("scenes", [], ("Meadow", "<template name='Meadow'><object name='Tree'/></template>"));
        EndDownload();
        var loading = Host.Run(Loader.LoadScene("bundles/scenes", "Meadow", adding: false));
        // The load has only been started, so the scene's objects must not be there yet.
        Assert.Null(Host.Scenes.FindNamed("Tree"));
        Assert.True(Host.StepUntil(() => !loading.IsRunning, 60));
        Assert.NotNull(Host.Scenes.FindNamed("Tree"));
    }

    [Fact]
    public void A_broken_manifest_leaves_the_last_one_in_force()
    {
        // Without any download this is false too, but it is no error and nothing is logged.
        Assert.False(Loader.Initialize());
        Assert.Empty(Logged);
        Download("ui", [], ("Pause", "<template name='Pause'/>"));
        EndDownload();
        // Android is the name of the root manifest, which is now unreadable; the ui bundle from
        // before must go on working.
        new Folder(DownloadFolder).Write("Android", "half a fi"u8);

        Assert.False(Loader.Initialize());
        Assert.Contains("can not load root manifest file!", Assert.Single(Logged));
        Assert.NotNull(QuentaResources.UI_ByName("Pause"));
    }
}
