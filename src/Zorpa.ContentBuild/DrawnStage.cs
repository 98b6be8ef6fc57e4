using System.Text;
using System.Text.Json;
using PB.Enum;
using Zorpa.Stages;

namespace Zorpa.ContentBuild;

/// <summary>The game makes a stage's map when somebody plays it. Here it is made once to see that it can be.</summary>
internal static class DrawnStage
{
    public const string Folder = "stages";

    private const string Challenges = $"{Folder}/extra/";

    /// <summary>Players see so many challenges at a time, and get a present for all of them together.</summary>
    private const int GroupSize = 15;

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

    public static void CheckGroups(IEnumerable<SourceFile> files)
    {
        var challenges = files.Where(file => file.Name.StartsWith(Challenges, StringComparison.Ordinal)).ToList();
        var whole = (challenges.Count + GroupSize - 1) / GroupSize * GroupSize;
        var missing = Enumerable.Range(1, whole).FirstOrDefault(number => !challenges.Exists(file => file.Name == $"{Challenges}{number}"));
        if (missing > 0)
            throw new ContentException(challenges[0].Path, 1, $"Challenges come in whole groups of {GroupSize}; number {missing} is missing.");
    }
}
