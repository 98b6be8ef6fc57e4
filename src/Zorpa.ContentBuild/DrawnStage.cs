using System.Text;
using System.Text.Json;
using PB.Enum;
using Zorpa.Stages;

namespace Zorpa.ContentBuild;

/// <summary>The game makes a stage's map when somebody plays it. Here it is made once to see that it can be.</summary>
internal static class DrawnStage
{
    public const string Folder = "stages";

    public static void Check(SourceFile file)
    {
        try
        {
            StageMap.Write(Stage.Read(PBStageType.Main, 0, Encoding.UTF8.GetString(file.Bytes)));
        }
        catch (InvalidDataException error)
        {
            var slip = error.InnerException as JsonException;
            throw new ContentException(file.Path, (int)(slip?.LineNumber ?? 0) + 1, slip?.Message ?? error.Message);
        }
    }
}
