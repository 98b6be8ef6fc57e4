using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Zorpa.ContentBuild;

/// <summary>Remembers from what each output was made, so that only what changed is made again.</summary>
internal sealed class Ledger
{
    /// <summary>Another version of this program or of the drawing library may make something else of the same sources.</summary>
    private static readonly string Tools = string.Join(' ', new[] { typeof(Ledger), typeof(Svg.Skia.SKSvg), typeof(SkiaSharp.SKCanvas) }
        .Select(type => type.Module.ModuleVersionId));

    private readonly string _file;
    private readonly ConcurrentDictionary<string, string> _made;

    public Ledger(string file)
    {
        _file = file;
        _made = File.Exists(file) ? JsonSerializer.Deserialize<ConcurrentDictionary<string, string>>(File.ReadAllText(file))! : [];
    }

    /// <summary>Makes an output unless it is there and was made from the same inputs. True when it was made.</summary>
    public bool Refresh(string output, IEnumerable<string> inputs, Action make)
    {
        var hash = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', inputs.Prepend(Tools)))));
        if (Path.Exists(output) && _made.GetValueOrDefault(output) == hash) return false;
        _made.TryRemove(output, out _);
        make();
        _made[output] = hash;
        return true;
    }

    public void Save() => Files.Write(_file, stream => JsonSerializer.Serialize(stream, _made));
}
