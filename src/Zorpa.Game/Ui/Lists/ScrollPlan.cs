using System.Numerics;

namespace Zorpa;

/// <summary>Where everything of a list lies, in the order of its rows. It is worked out once, not at every step of a finger.</summary>
internal sealed class ScrollPlan
{
    private readonly List<Place> _places = [];
    private readonly List<Section> _sections = [];

    /// <summary>From the beginning of the list to its end.</summary>
    public float Length { get; set; }

    public int Count => _places.Count;

    public Place this[int index] => _places[index];

    public void Clear()
    {
        _places.Clear();
        _sections.Clear();
        Length = 0;
    }

    /// <summary>The rows that are added from now on belong to the next section.</summary>
    public void Begin(Vector2 header = default) => _sections.Add(new Section(_places.Count, 0, header, default));

    /// <summary>The next row of the section.</summary>
    /// <param name="edge">Where it begins, in the direction in which the list is scrolled.</param>
    public void Add(float edge, Vector2 position)
    {
        var section = _sections[^1];
        _places.Add(new Place(new(_sections.Count - 1, section.Rows), edge, position));
        _sections[^1] = section with { Rows = section.Rows + 1 };
    }

    /// <summary>Stands for the rows of a folded section, so that its header is seen.</summary>
    public void AddFold(float edge) => _places.Add(new Place(new(_sections.Count - 1, PositionInfo.Fold), edge, default));

    public void End(Vector2 footer) => _sections[^1] = _sections[^1] with { Footer = footer };

    public Vector2 HeaderOf(int section) => _sections[section].Header;

    public Vector2 FooterOf(int section) => _sections[section].Footer;

    /// <summary>Null for a row that isn't there, or is folded away.</summary>
    public Place? Find(PositionInfo row) =>
        row.Section < _sections.Count && _sections[row.Section] is var section && row.Row >= 0 && row.Row < section.Rows
            ? _places[section.First + row.Row]
            : null;

    /// <summary>What stands for the rows of that section; null unless it is folded.</summary>
    public Place? FindFold(int section) =>
        section < _sections.Count && _sections[section] is { Rows: 0, First: var first } && first < _places.Count
        && _places[first].At == new PositionInfo(section, PositionInfo.Fold)
            ? _places[first]
            : null;

    /// <summary>The first row that begins there or later, or else the last one.</summary>
    public int FirstFrom(float edge)
    {
        var (low, high) = (0, _places.Count - 1);
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (_places[middle].Edge >= edge) high = middle;
            else low = middle + 1;
        }
        return low;
    }

    public readonly record struct Place(PositionInfo At, float Edge, Vector2 Position);

    private readonly record struct Section(int First, int Rows, Vector2 Header, Vector2 Footer);
}
