/*
 * Plays the photo album popup against a scripted backend. Each test gives the player photos, opens
 * the popup, taps scene objects found by name and compares what is shown, stored or requested. The
 * constructor prepares the town, the sample game, the list storage and the player, so the tests
 * only change what they are about. The popup has two levels, the grid of sets and the detail view
 * over it, and the back key leaves one level at a time.
 */
using PB.Photo;

namespace Zorpa.Tests;

public sealed class AlbumTests : ServerTest
{
    private const string Request = "/api/photo/photoset/reward/v1.0.4?setNo=1";

    public AlbumTests()
    {
        Enter("Town");
        SampleGame.Begin();
        ListStorage.Init("1");
        Server.Cookie = "somebody";
        // At 46 the album reaches all four sets; tests that want fewer lower it to 15, where a
        // single header is left.
        Player.NextMainStageNo = 46;
    }

    private static Player Player => AppDirector.Player!;

    private static HomePhotoAlbumPopup Album => UIManager.GetUI<HomePhotoAlbumPopup>()!;

    /// <summary>
    /// Searched anew at each use, so it holds the headers that are in the scene at that moment.
    /// </summary>
    private IEnumerable<PhotoAlbumGridViewHeader> Headers => Host.Scenes.FindAll<PhotoAlbumGridViewHeader>();

    [Fact]
    public void EveryPhotoTellsItsStoryAndArrowsLeadThroughItsSet()
    {
        Own(1, 2, 3, 4);
        UIManager.ShowUI<HomePhotoAlbumPopup>();
        // Gathers across all four sets, so that a photo met twice shows up as a missing distinct
        // entry.
        var seen = new List<(string? Picture, string Title, string Story)>();
        for (var set = 0; set < 4; set++)
        {
            // The header is looked up in the scene next, so its section is scrolled into view
            // first. Sections count from 0, while the set numbers given to Own count from 1.
            Host.Scenes.Find<PhotoAlbumScrollView>()!.ScrollToItem(set, 0, isTop: true, isImmediately: true);
            Album.OnPhotoClick(Headers.Single(header => header.SectionId == set).Data.Photos[0]);
            while (true)
            {
                // Right after a photo opens or changes, sharing isn't offered yet; 0.8 seconds
                // later it is. The texts are read only then.
                Assert.Null(Named("Share"));
                Wait(0.8f);
                Assert.NotNull(Named("Share"));
                seen.Add((Named("Picture")!.Need<Image>().Sprite?.Name, WordsOf("TitleBg"), WordsOf("Desc")));
                var right = Named("Right");
                // The last photo of a set has no right arrow, which ends the loop.
                if (!right.Exists()) break;
                Host.Tap(right);
            }
            // Standing on the last photo, a left arrow proves that the set has more than one.
            Assert.NotNull(Named("Left"));
            Album.OnBackKey();
        }

        // The four sets hold 18 photos together; an arrow that stuck or skipped would give fewer.
        Assert.Equal(18, seen.Distinct().Count());
        Assert.All(seen, photo => Assert.StartsWith("thumbnails/photo/", photo.Picture));
        // A leading # marks a localization key, as in #ui_photo_unsaved, so a text that begins
        // with it was not translated.
        Assert.DoesNotContain(seen, photo => photo.Title.StartsWith('#') || photo.Story.StartsWith('#') || photo.Story == "");

        // The back key in the loop only left the detail view; it takes another one to close the
        // album.
        Assert.True(Album.IsActive);
        Album.OnBackKey();
        Assert.False(Album.IsActive);

        string WordsOf(string name) => Named(name)!.Find<Text>()!.Value;
    }

    [Fact]
    public void AWholeSetBringsItsPresentOnce()
    {
        Own(1);
        Player.NextMainStageNo = 15;
        UIManager.ShowUI<HomePhotoAlbumPopup>();
        var header = Headers.Single();
        var rubies = Player.Wallet.Rubies;

        // The tap and the direct call come before the answer does, yet one request goes out: a
        // claim under way swallows the second. The refusal leaves rewards and rubies as they were.
        Backend.Answer = _ => new Answer(400);
        Host.Tap(header.Object.FindNamed("Touch")!);
        header.OnReceiveClick();
        Wait(2);
        Assert.Equal([Request], Backend.Paths);
        Assert.Equal((0, rubies), (Player.RewardPhotoSetList.Count, Player.Wallet.Rubies));

        Read<ImagePopup>();
        // The answer names only churros, so the 15 rubies checked below don't come from a field
        // filled here.
        Backend.Answer = _ => new Answer(200, new PBPhotoSetReward { SetNo = 1, Churros = 3 });
        Host.Tap(header.Object.FindNamed("Touch")!);
        Wait(2);
        // The refused claim may be sent again to the same address, and only the granted one is
        // followed by a look at the letter box.
        Assert.Equal([Request, Request, "/api/letterbox/newmark"], Backend.Paths);
        Assert.Equal((rubies + 15, 3), (Player.Wallet.Rubies, Player.Wallet.Churros));
        Assert.NotNull(Read<BaseDialogue>());
        Assert.Null(header.Object.FindNamed("Touch"));
    }

    /// <summary>What is new is looked at first: a photo, or else the latest of the sets that have opened.</summary>
    [Theory]
    [InlineData(15, "", "", "")]
    [InlineData(46, "", "1 2 3 4", "4")]
    [InlineData(46, "photo_eyes_open", "", "")]
    public void WhatIsNewComesIntoSight(int nextStage, string newPhoto, string remembered, string shining)
    {
        Player.NextMainStageNo = nextStage;
        if (newPhoto != "")
        {
            Player.Inventory.AddPhoto(newPhoto);
            // Owning a photo and its being new are kept apart, so both are set.
            ListStorage.AddNewPhoto(newPhoto);
        }
        var menu = UIManager.ShowUI<HomeBtnMenu>()!;
        UIManager.ShowUI<HomePhotoAlbumPopup>();
        Wait(2);

        // With a new photo in the album no set is remembered as shown, even at stage 46: the photo
        // goes first and the sets wait their turn.
        Assert.Equal(remembered, string.Join(' ', Enumerable.Range(1, 4).Where(ListStorage.IsThemeShowed)));
        var shines = Headers.Where(header => header.Object.FindNamed("NewEffect").Exists()).ToList();
        Assert.Equal(shining, string.Join(' ', shines.Select(header => header.Data.SetData.No)));
        Assert.All(shines, header => Assert.False(header.Data.IsSectionExpanded));
        // Only the row with a new photo goes on to look at its marks.
        if (newPhoto == "") return;
        var place = Host.Scenes.FindAll<PhotoAlbumGridViewItem>().Single(place => place.Data.PhotoData.Id == newPhoto);
        Host.Tap(place.Object);
        Album.OnBackKey();
        Assert.Null(place.Object.FindNamed("New"));

        // Looking at the photo clears its own mark at once, but the mark in the menu stays until
        // the album is closed.
        var mark = menu.Object.FindNamed("Album")!.FindNamed("New")!;
        Assert.True(mark.IsActive);
        Album.OnBackKey();
        Assert.False(mark.IsActive);
    }

    [Fact]
    public void APhotoGoesIntoThePlayersPicturesAndOnFromThere()
    {
        Own(1);
        UIManager.ShowUI<HomePhotoAlbumPopup>();
        Album.SelectExistPhoto();
        // The share button comes only after a moment, so the tap has to wait.
        Wait(1);
        Host.Tap(Named("Share")!);

        var file = Assert.Single(Directory.GetFiles(Host.Settings.PicturesFolder, "*.png", SearchOption.AllDirectories));
        Assert.Equal((1120, 1120), (Picture.FromPng(file).Width, Picture.FromPng(file).Height));
        Assert.Equal(File.ReadAllBytes(file), Host.Clipboard.Picture);

        // Emptied first, so that the picture copied by the first tap can't hide a failure of the
        // second.
        Host.Clipboard.Text = "";
        Directory.Delete(Host.Settings.PicturesFolder, recursive: true);
        // A file now takes the place of the folder, so saving must fail, be told to the player and
        // leave the clipboard alone.
        Host.Storage.Write("pictures", "No folder can be made here."u8);
        Host.Tap(Named("Share")!);
        Assert.Equal((Localizator.ToLocalString("#ui_photo_unsaved"), ""), (Read<BaseDialogue>(), Host.Clipboard.Text));
    }

    private static void Own(params int[] sets)
    {
        foreach (var photo in sets.SelectMany(MasterData.GetPhotosFromSetNo)) Player.Inventory.AddPhoto(photo.Id);
    }

    /// <summary>
    /// Looks only inside the detail view, which must exist; null means that the part isn't there
    /// now.
    /// </summary>
    private static SceneObject? Named(string name) => Album.Object.FindNamed("DetailView")!.FindNamed(name);
}
