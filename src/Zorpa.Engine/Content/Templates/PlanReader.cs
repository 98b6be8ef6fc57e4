using System.Xml.Linq;

namespace Zorpa.Engine;

/// <summary>
/// Reads what is written as elements with attributes: components of templates and behaviour data alike. It goes on
/// after an error, so that one reading tells all that is wrong in a file.
/// </summary>
internal abstract partial class PlanReader(Host host, AssetFile file)
{
    private readonly ContentTypes _types = new(host.Settings);
    private readonly List<ContentException> _errors = [];

    protected AssetFile File => file;
    protected List<Piece> Pieces { get; } = [];

    protected XElement Root => field ??= ContentXml.Read(file);

    /// <summary>The plan with its first copy, in which every value has proved that its member takes it.</summary>
    protected (Plan Plan, object First) Finish()
    {
        FillParts();
        ThrowErrors();
        var plan = new Plan(Pieces);
        var first = plan.Make(host, (fill, error) =>
        {
            var place = _places.GetValueOrDefault(((PartPiece)Pieces[fill.Target], fill.Member), Root);
            _errors.Add(place.Error($"{fill.Member.Name} can't be set: {error.Message}"));
        });
        ThrowErrors();
        return (plan, first);
    }

    /// <summary>What goes wrong is told with its place; who can't read a value says only how to write it.</summary>
    protected void Try(XObject place, Action read)
    {
        try
        {
            read();
        }
        catch (FormatException error)
        {
            _errors.Add(place.Error(error.Message));
        }
        catch (ContentException error)
        {
            _errors.AddRange(error.All);
        }
    }

    protected PlannedValue ReadValue(Type type, string text)
    {
        if (type == typeof(Type)) return new PlannedValue.Constant(FindComponent(text));
        if (TextValue.Knows(type)) return new PlannedValue.Constant(TextValue.Read(type, text));
        if (PlannedList.ItemOf(type) is { } item)
        {
            var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            return new PlannedList(type, Array.ConvertAll(words, word => ReadValue(item, word)));
        }
        return type.IsInterface || type.IsAssignableTo(typeof(EngineObject)) || type == typeof(Transform)
            ? FindInScene(type, text)
            : new PlannedValue.Constant(FindAsset(type, text));
    }

    protected static bool IsComponent(Type type) => type.IsAssignableTo(typeof(Component));

    protected void ThrowErrors()
    {
        if (_errors.Count > 0) throw ContentException.Join(_errors);
    }

    /// <summary>Something in the scene that a path leads to.</summary>
    protected abstract PlannedValue FindInScene(Type type, string path);

    protected object FindAsset(Type type, string name) =>
        file.Meanings(name).Select(meaning => host.Assets.Find(type, meaning)).FirstOrDefault(asset => asset is not null)
        ?? throw new FormatException($"There is no {type.Name} named \"{name}\"; {Nearest.Hint(name, NamesLike(name, type))}");

    private Type FindComponent(string name) =>
        _types.Find(name, IsComponent)
        ?? throw new FormatException($"There is no component \"{name}\"; {Nearest.Hint(name, _types.Names(IsComponent))}");

    /// <summary>All names as they could be written in place of this one: without a bundle where it has none either.</summary>
    private IEnumerable<string> NamesLike(string name, Type type) =>
        from full in host.Assets.NamesOf(type)
        let last = full[(full.LastIndexOf('/') + 1)..]
        select !name.Contains('/') && file.Meanings(last).Contains(full, StringComparer.OrdinalIgnoreCase) ? last : full;
}
