using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using SkiaSharp;
using Svg.Skia;

namespace Zorpa.ContentBuild;

/// <summary>Remembers from what each output was made, so that only what changed is made again.</summary>
internal sealed class Ledger
{
    private const string FileName = "ledger.json";

    /// <summary>Another version of this program or of its libraries may make something else of the same sources.</summary>
    private static readonly string Tools =
        string.Join(' ', new[] { typeof(Ledger), typeof(SKSvg), typeof(SKCanvas) }.Select(type => type.Module.ModuleVersionId));

    private readonly Folder _folder;
    private readonly ConcurrentDictionary<string, string> _made;

    public Ledger(Folder folder)
    {
        _folder = folder;
        _made = folder.Read(FileName) is { } file ? JsonSerializer.Deserialize<ConcurrentDictionary<string, string>>(file)! : [];
    }

    /// <summary>Makes an output unless it is there and was made from the same inputs. True when it was made.</summary>
    /// <param name="dependsOnTools">False for what is only copied.</param>
    public bool Refresh(Folder folder, string output, IEnumerable<string> inputs, Func<byte[]> make, bool dependsOnTools = true)
    {
        var path = folder.Find(output);
        var all = string.Join('\n', dependsOnTools ? inputs.Prepend(Tools) : inputs);
        var hash = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(all)));
        if (_made.GetValueOrDefault(path) == hash && folder.Has(output)) return false;
        folder.Write(output, make());
        _made[path] = hash;
        return true;
    }

    public void Save() => _folder.Write(FileName, JsonSerializer.SerializeToUtf8Bytes(_made));
}
