/*
 * Reads a content file into a typed value and reports any slip in its JSON as a ContentException
 * with path and line.
 */
using System.Text.Json;

namespace Zorpa.ContentBuild;

/// <summary>JSON as people write it, with comments.</summary>
internal static class RelaxedJson
{
    private static readonly JsonSerializerOptions Options = new(JsonSerializerDefaults.Web)
    {
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
    };

    public static T Read<T>(SourceFile file)
    {
        try
        {
            return JsonSerializer.Deserialize<T>(file.Bytes, Options) ?? throw new JsonException("The file is empty.");
        }
        catch (JsonException error)
        {
            throw new ContentException(file.Path, (int)(error.LineNumber ?? 0) + 1, error.Message);
        }
    }
}
