using System.Text.Json;
using System.Text.Json.Serialization;

namespace Zorpa.Engine;

/// <summary>Sound events that are loaded together.</summary>
/// <param name="Name">With its letter case, which the names of assets lose.</param>
public sealed record SoundBank(string Name, IReadOnlyDictionary<string, SoundEvent> Events)
{
    public static SoundBank Read(AssetFile file) =>
        JsonSerializer.Deserialize(file.ReadBytes(), SoundJson.Default.SoundBank)
        ?? throw new InvalidDataException("The sound bank is empty.");

    public void Write(Stream stream) => JsonSerializer.Serialize(stream, this, SoundJson.Default.SoundBank);
}

[JsonSourceGenerationOptions(DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault)]
[JsonSerializable(typeof(SoundBank))]
internal sealed partial class SoundJson : JsonSerializerContext;
