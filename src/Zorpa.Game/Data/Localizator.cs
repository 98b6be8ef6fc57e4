using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text.Json;

namespace Zorpa;

/// <summary>Texts by key in the player's language. What begins with '#' is a key; anything else is shown as it is.</summary>
public static class Localizator
{
    public const char LocalKeyIndeiifyer = '#';

    /// <summary>The folder of downloaded texts.</summary>
    public const string DATA_FILE_OATH = "Message";

    private const string BuiltInTexts = DATA_FILE_OATH + "/message_key_build";
    private const string KoCurrency = "￦";
    private const string KoCurrencyFormat = "##,##0";

    private static Dictionary<string, string> Texts => Host.Current.Service<Table>().Texts;

    /// <summary>Reads what came with the game. Without it nothing could be said, so a fault here is an error.</summary>
    public static void PreInit() => Regist(QuentaResources.GetBuiltInFile(BuiltInTexts)
        ?? throw new InvalidOperationException($"The game's texts are missing: {BuiltInTexts}. Build the content again."));

    /// <summary>Reads what was downloaded, which replaces what came with the game.</summary>
    public static void Init()
    {
        foreach (var file in QuentaResources.GetNonAssetFiles(DATA_FILE_OATH))
        {
            try
            {
                Regist(file);
            }
            catch (Exception error)
            {
                Debug.LogError("A file of texts can't be read", error.Message);
            }
        }
    }

    /// <summary>In the language that is set now. Keys that these rows don't have keep their text.</summary>
    public static void RegistLocalTable(IEnumerable<LocalKeyValueSet> rows)
    {
        foreach (var row in rows)
            if (row.In(Setting.Language) is { } text) Texts[row.KeyCode!] = text;
    }

    public static bool IsLocalStringKey(string? key) => key?.StartsWith(LocalKeyIndeiifyer) ?? false;

    [return: NotNullIfNotNull(nameof(key))]
    public static string? ToLocalString(string? key) =>
        IsLocalStringKey(key) && Texts.TryGetValue(key!, out var text) ? text : key;

    /// <summary>With values in place of "{0}", "{1}" and so on.</summary>
    public static string ToLocalString(string key, params IReadOnlyList<string> values)
    {
        var text = ToLocalString(key);
        try
        {
            return StringHelper.Format(text, [.. values]);
        }
        catch (FormatException)
        {
            // Somebody wrote a brace that is just a brace.
            for (var i = 0; i < values.Count; i++) text = text.Replace($"{{{i}}}", values[i]);
            return text;
        }
    }

    public static string ToLocalCurrency(int amount) =>
        KoCurrency + amount.ToString(KoCurrencyFormat, CultureInfo.InvariantCulture);

    private static void Regist(string json) => RegistLocalTable(JsonSerializer.Deserialize(json, GameJson.Default.LocalKeyValueSetArray) ?? []);

    /// <summary>A row of a file of texts, with its columns as the files spell them.</summary>
    public sealed record LocalKeyValueSet
    {
        public string? KeyCode { get; set; }
        public string? Korean { get; set; }
        public string? English { get; set; }
        public string? Japan { get; set; }
        public string? Twian { get; set; }
        public string? Thailand { get; set; }

        /// <summary>What isn't translated yet comes in another language: a foreign word tells more than a key.</summary>
        internal string? In(string language) => ColumnOf(language) ?? English ?? Japan ?? Korean ?? Twian ?? Thailand;

        private string? ColumnOf(string language) => language switch
        {
            Setting.Languages.KOREA => Korean,
            Setting.Languages.ENGLISH => English,
            Setting.Languages.TAIWAN => Twian,
            Setting.Languages.THAILAND => Thailand,
            _ => Japan,
        };
    }

    private sealed class Table
    {
        public Dictionary<string, string> Texts { get; } = [];
    }
}
