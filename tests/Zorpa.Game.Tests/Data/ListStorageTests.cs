/*
 * Covers what ListStorage remembers for each user: photos not yet looked at and themes already
 * shown. Init selects the user's file and has to come before anything is added, since earlier
 * additions are lost. A second Host with the same settings stands for the next start of the game
 * and finds the files of the first.
 */
namespace Zorpa.Tests;

public sealed class ListStorageTests : GameTest
{
    /// <summary>
    /// The folder may not exist before the first write, which counts as no files.
    /// </summary>
    private string[] Files => [.. Directory.Exists(Host.Storage.Location) ? Directory.GetFiles(Host.Storage.Location).Select(file => Path.GetFileName(file)) : []];

    [Fact]
    public void New_photos_stay_new_in_the_next_game_until_they_were_looked_at()
    {
        ListStorage.AddNewPhoto("lost");
        ListStorage.Init("12345");
        Assert.Equal((0, 0), (ListStorage.GetNewPhotoCount(), Files.Length));
        ListStorage.AddNewPhoto("picnic");
        ListStorage.AddNewPhoto("picnic");
        ListStorage.SetThemeShowed(3);
        ListStorage.SetThemeShowed(3);
        // Two additions minus one removal leave one entry, so the photo is still new in the next
        // game.
        ListStorage.RemoveNewPhoto("picnic");
        Assert.Equal(["12345_list.save"], Files);

        using var next = new Host(Host.Settings);
        Assert.False(ListStorage.IsThemeShowed(3));
        ListStorage.Init("12345");
        Assert.Equal((1, true, false), (ListStorage.GetNewPhotoCount(), ListStorage.IsNewPhoto("picnic"), ListStorage.IsNewPhoto("lost")));
        Assert.Equal((true, false), (ListStorage.IsThemeShowed(3), ListStorage.IsThemeShowed(4)));

        ListStorage.Init("67890");
        Assert.Equal(0, ListStorage.GetNewPhotoCount());
        ListStorage.Init("12345");
        // The Init that follows would bring the entries back if Clear emptied the memory alone.
        ListStorage.Clear();
        ListStorage.Init("12345");
        Assert.Equal((0, false), (ListStorage.GetNewPhotoCount(), ListStorage.IsThemeShowed(3)));
    }

    [Fact]
    public void A_damaged_file_is_replaced()
    {
        Host.Storage.Write("12345_list.save", "{ \"photo\": [ \"pic"u8);
        ListStorage.Init("12345");
        Assert.Equal((0, 1), (ListStorage.GetNewPhotoCount(), Logged.Count));
        // The second Init logs nothing more, which shows that the broken file did not survive the
        // first.
        ListStorage.Init("12345");
        Assert.Single(Logged);
    }

    [Theory]
    [InlineData("../12345")]
    [InlineData("/12345")]
    [InlineData("..")]
    public void No_name_leads_out_of_the_folder(string userId)
    {
        ListStorage.Init(userId);
        ListStorage.AddNewPhoto("picnic");
        // Files looks into the storage folder itself, so a file written elsewhere would leave it
        // empty.
        Assert.Single(Files);
        ListStorage.Init(userId);
        Assert.Equal(1, ListStorage.GetNewPhotoCount());
    }
}
