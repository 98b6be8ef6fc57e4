/*
 * Replaces the files kept by the game with broken or strange contents, starts a second host on the
 * same settings and plays on as far as the town. One theory saves other text the game's own way,
 * the other writes raw bytes into storage; both go through PlayOn, which compares the log with
 * whether a fault was to be told.
 */
using System.Text;

namespace Zorpa.Tests;

/// <summary>Whatever became of the files that the device keeps, the player signs in and plays on.</summary>
public sealed class DamagedFileTests : RealServerTest
{
    /// <summary>What a file says instead, and whether that is a fault to be told.</summary>
    public static TheoryData<string, bool> Texts => new()
    {
        { "{ \"StageNo\": 3, \"MapRawData\": \"{ \\\"Templ", true },
        { "null", true },
        { "[]", true },
        { "{ \"result\": [1] }", true },
        { "{ \"Hash\": 4, \"TotalHash\": [], \"StageNo\": {} }", true },
        { "{ \"Hash\": null, \"TotalHash\": null, \"UsedItems\": [null] }", true },
        { "{ \"Hash\": \"\\ud83d\", \"TotalHash\": \"\\ud83d\", \"IngameCharacterId\": \"\\ud83d\" }", true },
        { string.Concat(Enumerable.Repeat("{ \"result\": ", 100_000)), true },
        { "{}", false },
        { "{ \"result\": null }", false },
        { "{ \"StageNo\": -5, \"StageType\": 77, \"Status\": 9, \"PlayTime\": -1, \"TotalHash\": \"x\", \"GameConfig\": null }", false },
        {
            """
            { "TotalHash": "x", "GameConfig": { "Hash": "y", "Entry": [
                { "Key": "CHURROS_REGEN_MINUTE", "Value": "2147483647" }, { "Key": "MAX_STAGE_NO", "Value": "many" } ] } }
            """, false
        },
    };

    /// <summary>
    /// These go past SaveNonAssetFile, so even a plain {} is a fault here, though the same text
    /// saved the game's way is none.
    /// </summary>
    public static TheoryData<byte[]> Files => [Array.Empty<byte>(), new byte[4096], "{}"u8.ToArray(), Encoding.Unicode.GetBytes("{ \"Hash\": \"\" }")];

    private static string[] Kept => [$"{User.UID}EndRequest", $"Local{ServerAPI.EVENT_HASH_CHECK}", $"Local{ServerAPI.STAGE_RAWDATA}"];

    [Theory]
    [MemberData(nameof(Texts))]
    public void A_player_whose_files_say_something_else_plays_on(string text, bool isFault) =>
        PlayOn(name => QuentaResources.SaveNonAssetFile(name, text), isFault);

    [Theory]
    [MemberData(nameof(Files))]
    public void A_player_whose_files_say_nothing_plays_on(byte[] file) =>
        PlayOn(name => Host.Storage.Write($"Saved/{name}.json", file), isFault: true);

    private void PlayOn(Action<string> damage, bool isFault)
    {
        SignIn();
        StageManager.SetStageInfo(Stage);
        // One of the names holds the player's UID, so they are read after the sign-in and kept for
        // the check at the end.
        var names = Kept;
        foreach (var name in names) damage(name);

        using var later = new Host(Host.Settings);
        // Log lines and the callback's "home" land in the same list. Listening starts before the
        // sign-in, so that a fault told during it is heard too.
        later.Log.Written += (_, text) => Hear(text);
        StageManager.SetStageInfo(Stage);
        SignIn();
        QuentaStage? map = null;
        StageManager.RequestMapRawData(found => map = found);
        Assert.True(later.StepUntil(() => map is not null, 300));
        StageManager.LazyGiveup(() => Hear("home"));
        Assert.True(later.StepUntil(() => Heard.Contains("home"), 300));

        Assert.Equal(Stage, StageManager.GetNextMainStageNo());
        // A fault has to name its file, and each of the three is checked for itself.
        Assert.All(names, name => Assert.Equal(isFault, Heard.Exists(text => text.Contains(name))));
    }
}
