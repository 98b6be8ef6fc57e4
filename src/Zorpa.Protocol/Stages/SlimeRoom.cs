namespace Zorpa.Stages;

/// <summary>Finds room for slimes, of which no two may lie over the same cell.</summary>
public static class SlimeRoom
{
    /// <summary>Steps from the cell that each shape is laid on.</summary>
    private static readonly (int X, int Z)[][] Shapes =
    [
        [(0, 0), (-1, 0), (0, -1)],
        [(0, 0), (1, -1), (2, -2), (0, -1), (1, -2), (0, -2)],
        [(0, 0), (1, 0)],
        [(0, 0), (1, 0), (0, -1), (1, -1), (2, -1)],
    ];

    /// <summary>
    /// As many of those slimes as there is room for. Each lies on the first cell of the list that leaves room for the others.
    /// </summary>
    public static List<(SLIME_TYPE Type, List<(int X, int Z)> Cells)> Lay(
        IReadOnlyCollection<(int X, int Z)> cells, IEnumerable<(SLIME_TYPE Type, int Count)> wanted)
    {
        List<SLIME_TYPE> fitting = [];
        foreach (var (type, count) in wanted)
            for (var i = 0; i < count && HasRoom(cells, [.. fitting, type]); i++) fitting.Add(type);

        var free = cells.ToHashSet();
        List<(SLIME_TYPE, List<(int, int)>)> laid = [];
        foreach (var (index, type) in fitting.Index())
        {
            var place = cells.Select(cell => PlaceOn(cell, type))
                .First(place => place.TrueForAll(free.Contains) && HasRoom([.. free.Except(place)], fitting[(index + 1)..]));
            free.ExceptWith(place);
            laid.Add((type, place));
        }
        return laid;
    }

    private static List<(int X, int Z)> PlaceOn((int X, int Z) cell, SLIME_TYPE type) =>
        [.. Shapes[type.ToIndex()].Select(step => (cell.X + step.X, cell.Z + step.Z))];

    private static bool HasRoom(IReadOnlyCollection<(int X, int Z)> cells, List<SLIME_TYPE> slimes) =>
        new Search(cells).Finds(slimes);

    /// <summary>
    /// Goes through the cells column by column, and lets each shape begin there, or none. It stops at its first success, so
    /// where it has been before there is nothing to find.
    /// </summary>
    private sealed class Search
    {
        private readonly (int X, int Z)[] _cells;

        /// <summary>For each cell, what a shape takes that begins there: a bit for each cell from this one on. 0 when it can't.</summary>
        private readonly ulong[][] _takes;

        private readonly HashSet<(int Cell, ulong Taken, uint Wanted)> _tried = [];

        public Search(IEnumerable<(int X, int Z)> cells)
        {
            _cells = [.. cells.Order()];
            _takes = Array.ConvertAll(_cells, cell => Array.ConvertAll(Shapes, shape => Take(shape, cell)));
        }

        public bool Finds(List<SLIME_TYPE> slimes)
        {
            var wanted = slimes.Aggregate(0u, (sum, type) => sum + One(type.ToIndex()));
            return Finds(0, 0, wanted, _cells.Length - slimes.Sum(type => Shapes[type.ToIndex()].Length));
        }

        /// <summary>The number of each shape has a byte of its own.</summary>
        private static uint One(int shape) => 1u << (8 * shape);

        /// <param name="spare">So many cells may stay free.</param>
        private bool Finds(int cell, ulong taken, uint wanted, int spare)
        {
            if (wanted == 0) return true;
            if (spare < 0 || !_tried.Add((cell, taken, wanted))) return false;
            if ((taken & 1) != 0) return Finds(cell + 1, taken >> 1, wanted, spare);
            for (var shape = 0; shape < Shapes.Length; shape++)
            {
                var take = _takes[cell][shape];
                if (take == 0 || (take & taken) != 0 || (wanted & (255 * One(shape))) == 0) continue;
                if (Finds(cell + 1, (taken | take) >> 1, wanted - One(shape), spare)) return true;
            }
            return Finds(cell + 1, taken >> 1, wanted, spare - 1);
        }

        /// <summary>On a board of at most 19 rows, three columns lie within the reach of the bits.</summary>
        private ulong Take((int X, int Z)[] shape, (int X, int Z) start)
        {
            var first = shape.Min();
            var here = Array.BinarySearch(_cells, start);
            var take = 0ul;
            foreach (var (x, z) in shape)
            {
                var place = Array.BinarySearch(_cells, (start.X + x - first.X, start.Z + z - first.Z));
                if (place < 0) return 0;
                take |= 1ul << (place - here);
            }
            return take;
        }
    }
}
