using System.Collections.Concurrent;
using System.Text;
using SkiaSharp;
using Svg.Skia;

namespace Zorpa.ContentBuild;

/// <summary>
/// Remembers from what each output was made, so that only what changed is made again. Each entry is written at once:
/// a build that is killed goes on where it was.
/// </summary>
internal sealed class Ledger
{
    private const string FileName = "ledger", Unfinished = "-";

    /// <summary>Another version of this program or of its libraries may make something else of the same sources.</summary>
    private static readonly string Tools =
        string.Join(' ', new[] { typeof(Ledger), typeof(SKSvg), typeof(SKCanvas) }.Select(type => type.Module.ModuleVersionId));

    private readonly Folder _folder;
    private readonly ConcurrentDictionary<string, string> _made = [];
    private readonly Lock _gate = new();

    public Ledger(Folder folder)
    {
        _folder = folder;
        // The last entry about an output counts.
        foreach (var line in Encoding.UTF8.GetString(folder.Read(FileName) ?? []).Split('\n'))
            if (line.Split(' ', 2) is [var hash, var path]) _made[path] = hash;
        folder.Write(FileName, Encoding.UTF8.GetBytes(string.Concat(_made.Select(entry => Line(entry.Key, entry.Value)))));
    }

    /// <summary>Makes an output unless it is there and was made from the same inputs.</summary>
    /// <param name="dependsOnTools">False for what is only copied, or names its tools among the inputs.</param>
    public void Refresh(Folder folder, string output, IEnumerable<string> inputs, Func<byte[]> make, bool dependsOnTools = true)
    {
        var path = folder.Find(output);
        var hash = SourceFile.HashOf(string.Join('\n', dependsOnTools ? inputs.Prepend(Tools) : inputs));
        if (_made.GetValueOrDefault(path) == hash && folder.Has(output)) return;
        var content = make();
        // Between these two the old entry must not vouch for what is there.
        Note(path, Unfinished);
        folder.Write(output, content);
        Note(path, hash);
    }

    private void Note(string path, string hash)
    {
        _made[path] = hash;
        lock (_gate) File.AppendAllText(_folder.Find(FileName), Line(path, hash));
    }

    /// <summary>It begins with the new line, so that half an entry spoils no other.</summary>
    private static string Line(string path, string hash) => $"\n{hash} {path}";
}
