/*
 * Checks where data files are read from and which source wins. A file saved by the game hides a
 * downloaded one, which hides a built-in one, and taking one away uncovers the next. Downloaded
 * files are written in encoded form through Written, while saving and reading by the game go
 * through QuentaResources.
 */
using PB.Stage;

namespace Zorpa.Tests;

public sealed class DataFileTests : ResourceTest
{
    [Fact]
    public void The_games_own_files_come_first_then_downloaded_ones_then_built_in_ones()
    {
        BuiltIn("nonassetbundles/item", ("item", "built in"));
        Assert.Equal("built in", QuentaResources.GetNonAssetFile("Item/item"));

        new Folder(DownloadFolder).Write("Item/item.json", Written("downloaded"));
        Assert.Equal("downloaded", QuentaResources.GetMasterTable("Item/item"));

        QuentaResources.SaveNonAssetFile("Item/item", "saved");
        // The saved text must outlive the whole download folder; with that gone, deleting the
        // saved file leads straight back to the built-in text.
        Directory.Delete(DownloadFolder, recursive: true);
        Assert.Equal("saved", QuentaResources.GetNonAssetFile("Item/item"));

        QuentaResources.DeleteNonAssetFile("Item/item");
        Assert.Equal("built in", QuentaResources.GetNonAssetFile("Item/item"));
        Assert.Null(QuentaResources.GetNonAssetFile("Item/missing"));
        // The file's name is matched by case, unlike the folder's, which is built in as item.
        Assert.Null(QuentaResources.GetNonAssetFile("Item", "ITEM"));
        Assert.Empty(Logged);
    }

    [Fact]
    public void All_files_of_a_folder_are_the_downloaded_ones_and_those_that_are_built_in_alone()
    {
        BuiltIn("nonassetbundles/message", ("ui", "built-in ui"), ("stage", "built-in stage"), ("old/ui", "deeper"));
        Assert.Equal(["built-in stage", "built-in ui"], QuentaResources.GetNonAssetFiles("Message").Order());

        new Folder(DownloadFolder).Write("Message/ui.bytes", Written("new ui"));
        // The downloaded ui.bytes replaces the built-in ui, as the ending is not compared. The one
        // in the deeper folder old is no part of the answer.
        Assert.Equal(["built-in stage", "new ui"], QuentaResources.GetNonAssetFiles("Message"));
        Assert.Empty(QuentaResources.GetNonAssetFiles("Nothing"));
    }

    [Fact]
    public void Replies_keep_their_copies_here()
    {
        var path = new CipherString("api/stage/MAIN/12");
        Assert.Null(Server.GetLocalRequest<PBGetStageResponse>(path));
        // The copy is saved under Localapi/ but asked for by the request's own path, which begins
        // with api/.
        new PBGetStageResponse { MapRawData = "a reply" }.Save("Localapi/stage/MAIN/12");
        Assert.Equal("a reply", Server.GetLocalRequest<PBGetStageResponse>(path)!.MapRawData);
        Assert.Contains("a reply", QuentaResources.GetNonAssetFile("Localapi/stage/MAIN/12"));
    }

    [Fact]
    public void A_broken_file_is_told_and_counts_as_missing_except_for_tables()
    {
        new Folder(DownloadFolder).Write("Item/item.json", "no cipher"u8);
        Assert.Null(QuentaResources.GetNonAssetFile("Item/item"));
        Assert.Contains("Item/item Load Fail", Assert.Single(Logged));
        // A table has no null to fall back on: the same broken file that gave null above throws
        // here.
        Assert.ThrowsAny<Exception>(() => QuentaResources.GetMasterTable("Item/item"));
    }

    [Fact]
    public void A_file_that_can_not_be_written_is_told_and_nothing_leaves_its_folder()
    {
        // Saving logs the refusal and goes on, while asking for a video path outside the folder
        // throws.
        QuentaResources.SaveNonAssetFile("../../outside", "text");
        Assert.Contains("leads out of", Assert.Single(Logged));
        Assert.False(File.Exists(Path.Combine(Root.Location, "../outside.json")));
        Assert.Throws<UnauthorizedAccessException>(() => QuentaResources.GetVideoPath("../../outside"));
    }

    /// <summary>
    /// Encodes text as a downloaded file has it; plain bytes count as broken.
    /// </summary>
    private static byte[] Written(string text) => TableFile.Write(text);
}
