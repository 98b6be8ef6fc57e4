/*
 * Covers how Localizator finds a text for a key, fills in values and falls back when a text is
 * missing. PreInit loads the texts that come with the game, Init adds downloaded ones from the
 * Message folder, and RegistLocalTable takes rows directly. The tests set Setting.Language before
 * loading, because a change of language takes effect with the next table that is registered. Scene
 * texts are translated by LocalizationManager from the same tables.
 */
using System.Text.Json;

namespace Zorpa.Tests;

public sealed class LocalizatorTests : GameTest
{
    [Theory]
    [InlineData("ko", "마을에서")]
    [InlineData("en", "in town")]
    [InlineData("ja", "町での")]
    [InlineData("tw", "在小鎮")]
    [InlineData("th", "เมือง")]
    [InlineData("fr", "町での")]
    public void The_game_speaks_the_players_language(string language, string words)
    {
        Setting.Language = language;
        Localizator.PreInit();
        Assert.Contains(words, Localizator.ToLocalString("#ui_appreview_msg"));
    }

    [Theory]
    [InlineData("#warning_server_connect_fail")]
    [InlineData("#warning_UnknownError")]
    [InlineData("#warning_DuplicateLoginError")]
    [InlineData("#warning_USER_MONEY_MAX")]
    [InlineData("#warning_shop_buy_fail2")]
    [InlineData("#warning_korea_ban")]
    [InlineData("#item_time_accept1")]
    [InlineData("#item_time_accept2", "12:34")]
    [InlineData("#item_time_accept3")]
    [InlineData("#push_churros_max_content")]
    public void What_the_game_has_to_say_at_any_time_came_with_it(string key, params string[] values)
    {
        // A missing translation would fall back to another language and repeat its text, so five
        // different texts prove that each language has its own.
        var texts = new HashSet<string>();
        foreach (var language in new[] { "ko", "en", "ja", "tw", "th" })
        {
            Setting.Language = language;
            Localizator.PreInit();
            var text = Localizator.ToLocalString(key, values);
            // A brace left over means that a placeholder got no value.
            Assert.DoesNotContain('{', text);
            Assert.All(values, value => Assert.Contains(value, text));
            texts.Add(text);
        }
        Assert.Equal(5, texts.Count);
    }

    [Theory]
    [InlineData("", "")]
    [InlineData(null, null)]
    [InlineData("Hello", "Hello")]
    [InlineData("#nobody_wrote_this", "#nobody_wrote_this")]
    [InlineData("#silent", "#silent")]
    [InlineData("#only_korean", "안녕")]
    public void What_has_no_text_in_this_language_comes_in_another_or_as_it_is(string? key, string? text)
    {
        // The first row has text in one language alone, which serves for the others too; the
        // second has none, so its key is returned unchanged.
        Localizator.RegistLocalTable([new() { KeyCode = "#only_korean", Korean = "안녕" }, new() { KeyCode = "#silent" }]);
        Assert.Equal(text, Localizator.ToLocalString(key));
    }

    /// <summary>
    /// The last two cases would make string.Format throw: a stray brace and an index beyond the two
    /// values both have to stay as written.
    /// </summary>
    [Theory]
    [InlineData("{0} of {1}", "3 of 5")]
    [InlineData("{1}!", "5!")]
    [InlineData("{0} :-}", "3 :-}")]
    [InlineData("{0} {2}", "3 {2}")]
    public void Values_take_their_places(string text, string expected)
    {
        Localizator.RegistLocalTable([new() { KeyCode = "#key", English = text }]);
        Assert.Equal(expected, Localizator.ToLocalString("#key", "3", "5"));
    }

    [Fact]
    public void Downloaded_texts_win_and_broken_files_are_passed_over()
    {
        Localizator.PreInit();
        // Files later in the alphabet win: "Old" from a gives way to "New" from e, while the
        // broken b leaves "#a" as a had it.
        Save("a", new { KeyCode = "#item_time_accept1", English = "Old" }, new { KeyCode = "#a", English = "A" });
        QuentaResources.SaveNonAssetFile("Message/b", """[{ "KeyCode": "#a", "English": "broken" """);
        Save("c", new { KeyCode = "#c", English = "C" }, new { KeyCode = (string?)null, English = "?" });
        Host.Storage.Write("Saved/Message/d.json", "no cipher"u8);
        QuentaResources.SaveNonAssetFile("Message/d2", "[null]");
        Save("e", new { KeyCode = "#item_time_accept1", English = "New" });
        Localizator.Init();
        Assert.Equal(["New", "A", "C"], new[] { "#item_time_accept1", "#a", "#c" }.Select(Localizator.ToLocalString));
        // One entry for each flaw: the cut-off b, the row without a key in c, the unencrypted d
        // and the null row in d2. The good row beside the bad one in c still counts.
        Assert.Equal(4, Logged.Count);
        Assert.NotEqual("#item_time_accept2", Localizator.ToLocalString("#item_time_accept2"));
    }

    [Fact]
    public void Scenes_speak_too_and_change_their_language_with_the_next_texts()
    {
        var row = new Localizator.LocalKeyValueSet { KeyCode = "#start", English = "Start", Korean = "시작" };
        Localizator.RegistLocalTable([row]);
        Setting.Language = "ko";
        var (first, second) = (new SceneObject("first").Add<Text>(), new SceneObject("second").Add<Text>());
        first.Value = second.Value = "#start";
        // An inactive object has to be translated as well, or it would show its key once it is
        // switched on.
        second.Object.IsActive = false;
        LocalizationManager.Init();
        // The language is already "ko", but the table was registered before that, so the texts are
        // still English.
        Assert.Equal(("Start", "Start"), (first.Value, second.Value));

        Localizator.RegistLocalTable([row]);
        Assert.Equal("시작", Localizator.ToLocalString("#start"));
    }

    [Theory]
    [InlineData(0, "￦0")]
    [InlineData(1234567, "￦1,234,567")]
    public void Won_are_grouped_by_thousands(int amount, string text) => Assert.Equal(text, Localizator.ToLocalCurrency(amount));

    private static void Save(string file, params object[] rows) =>
        QuentaResources.SaveNonAssetFile($"Message/{file}", JsonSerializer.Serialize(rows));
}
