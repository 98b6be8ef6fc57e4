using System.Text.Json;

namespace Zorpa.Sdk;

/// <summary>
/// The file platform.json beside the player's settings lets the platform fail, so that every screen can be seen in every
/// situation: { "failures": { "AuthManager.refresh": -3842 } }. It counts from the next call on.
/// </summary>
internal sealed record StandInSettings
{
    private const string FileName = "platform.json";

    private static readonly JsonSerializerOptions Form = new(JsonSerializerDefaults.Web)
    {
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        TypeInfoResolver = GameJson.Default,
    };

    /// <summary>The code of the error by the name of the call.</summary>
    public Dictionary<string, int> Failures { get; set; } = [];

    /// <summary>Whichever account a guest signs in with has a town already, so that the game has to ask which one stays.</summary>
    public bool AccountsHaveTowns { get; init; }

    public static StandInSettings Read()
    {
        try
        {
            return Host.Current.Storage.Read(FileName) is { } file ? JsonSerializer.Deserialize(file, Form.Of<StandInSettings>())! : new();
        }
        catch (JsonException error)
        {
            Host.Current.Log.Error(null, $"{FileName} can't be read: {error.Message}");
            return new();
        }
    }

    public PlatformException? FailureOf(string call) =>
        Failures.TryGetValue(call, out var code) ? new PlatformException(code, $"{FileName} wants it so.") : null;
}
