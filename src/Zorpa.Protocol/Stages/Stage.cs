/*
 * Deserializes a stage file with the metadata generated in StageJson, and stamps the caller's type
 * and number on the result. Read is the way in, and turns each JSON error into an
 * InvalidDataException that names the stage. Options refuses unknown members and, by a modifier,
 * gives one property of the balance its own converter. StageMap.Write takes the finished stage
 * from there.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using PB.Enum;
using PB.Stage;

namespace Zorpa.Stages;

/// <summary>A stage as its file tells it; content/stages/README.md explains every member.</summary>
public sealed class Stage
{
    /// <summary>
    /// Unknown members are errors, so a misspelt name can't silently leave a default such as 6
    /// colours.
    /// </summary>
    private static readonly JsonSerializerOptions Options = new()
    {
        PropertyNameCaseInsensitive = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        TypeInfoResolver = StageJson.Default.WithAddedModifier(ReadSnakeValuesAsText),
    };

    public required PBStageBalance Balance { get; init; }
    /// <summary>
    /// StageMap hands the slime goals to SlimeRoom in this order, and earlier ones get room first.
    /// </summary>
    public required OrderedDictionary<string, int> Goals { get; init; }
    public int Colours { get; set; } = 6;
    public string First { get; set; } = "";
    public required string[] Board { get; init; }
    public Dictionary<char, JsonObject> Signs { get; set; } = [];
    public Dictionary<string, string> Paths { get; set; } = [];

    /// <summary>
    /// Everything but a space is a cell, also one that begins empty: "a o" counts 2.
    /// </summary>
    public int CellCount => Board.Sum(line => line.Count(sign => sign != ' '));

    public static Stage Read(PBStageType type, int number, string json)
    {
        try
        {
            // Deserialize gives null only for the JSON literal null; a text without any JSON
            // throws by itself.
            var stage = JsonSerializer.Deserialize(json, Options.Of<Stage>()) ?? throw new JsonException("The file is empty.");
            (stage.Balance.StageType, stage.Balance.StageNo) = (type, number);
            return stage;
        }
        catch (JsonException error)
        {
            throw new InvalidDataException($"Stage {type} {number}: {error.Message}", error);
        }
    }

    /// <summary>The boss's numbers travel as a text of their own. In a file nobody should have to write them that way.</summary>
    private static void ReadSnakeValuesAsText(JsonTypeInfo type)
    {
        if (type.Type != typeof(PBStageBalance)) return;
        // Single throws when the property is gone, so a renamed member can't go unnoticed.
        type.Properties.Single(property => property.Name == nameof(PBStageBalance.SnakeValues)).CustomConverter = new ObjectAsText();
    }

    private sealed class ObjectAsText : JsonConverter<string>
    {
        public override string Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => JsonObject.Parse(ref reader)!.ToJsonString();

        public override void Write(Utf8JsonWriter writer, string value, JsonSerializerOptions options) => writer.WriteRawValue(value);
    }
}

[JsonSerializable(typeof(Stage))]
internal sealed partial class StageJson : JsonSerializerContext;
