/*
 * Turns a board drawn in relaxed JSON into the map data of a stage: Write reads the drawing, puts
 * it into a Stage without goals and serialises what StageMap makes of it. The result keeps the
 * drawing's name and path.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using PB.Stage;
using Zorpa.Stages;

namespace Zorpa.ContentBuild;

/// <summary>The board on which a visitor shows its skill, drawn like that of a stage.</summary>
internal sealed record PreviewBoard(
    string[] Board, int Colours = 8, string First = "", Dictionary<char, JsonObject>? Signs = null, Dictionary<string, string>? Paths = null)
{
    public const string Folder = "previews";

    /// <summary>The drawing as the game reads it.</summary>
    public static SourceFile Write(SourceFile drawing)
    {
        var (board, colours, first, signs, paths) = RelaxedJson.Read<PreviewBoard>(drawing);
        var stage = new Stage
        {
            Balance = new PBStageBalance(),
            Goals = [],
            Colours = colours,
            Board = board,
            First = first,
            Signs = signs ?? [],
            Paths = paths ?? [],
        };
        try
        {
            return new SourceFile(drawing.Name, drawing.Path, JsonSerializer.SerializeToUtf8Bytes(new { MapRawData = StageMap.Write(stage) }));
        }
        catch (InvalidDataException fault)
        {
            // Builder.Run hands only ContentException back as something to mend, so the fault is
            // wrapped and gets the drawing's path.
            throw new ContentException(drawing.Path, 1, fault.Message);
        }
    }
}
