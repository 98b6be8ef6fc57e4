namespace Zorpa.ContentBuild;

/// <summary>Where a rectangle went.</summary>
internal readonly record struct Packed(int Page, int X, int Y);

/// <summary>
/// Lays rectangles into pages, tightly, each page no larger than needed. What is too large gets a page of its own.
/// </summary>
internal static class AtlasPacker
{
    private const int MaxSide = 2048;
    private const int Step = 128;

    public static Packed[] Pack(IReadOnlyList<(int Width, int Height)> sizes)
    {
        var packed = new Packed[sizes.Count];
        var left = Enumerable.Range(0, sizes.Count)
            .OrderByDescending(i => Math.Max(sizes[i].Width, sizes[i].Height))
            .ThenByDescending(i => Math.Min(sizes[i].Width, sizes[i].Height)).ToList();
        for (var page = 0; left.Count > 0; page++)
        {
            var placed = SmallestPage(sizes, left);
            foreach (var (index, x, y) in placed) packed[index] = new Packed(page, x, y);
            left.RemoveAll(placed.Select(place => place.Index).ToHashSet().Contains);
        }
        return packed;
    }

    /// <summary>All rectangles on the smallest page that holds them, or as many as go onto a full one.</summary>
    private static List<(int Index, int X, int Y)> SmallestPage(IReadOnlyList<(int Width, int Height)> sizes, List<int> order)
    {
        var (widest, highest) = sizes[order[0]];
        if (Math.Max(widest, highest) > MaxSide) return [(order[0], 0, 0)];
        var area = order.Sum(i => (long)sizes[i].Width * sizes[i].Height);
        var steps = Enumerable.Range(1, MaxSide / Step).Select(i => i * Step).ToArray();
        var pages =
            from width in steps
            from height in steps
            where (long)width * height >= area
            orderby width * height, width + height
            select (width, height);
        foreach (var (width, height) in pages)
            if (Fill(width, height, sizes, order) is var all && all.Count == order.Count) return all;
        return Fill(MaxSide, MaxSide, sizes, order);
    }

    /// <summary>
    /// Keeps all largest free rectangles, which may overlap, and puts each piece where the shorter rest is smallest.
    /// </summary>
    private static List<(int Index, int X, int Y)> Fill(
        int width, int height, IReadOnlyList<(int Width, int Height)> sizes, List<int> order)
    {
        var placed = new List<(int, int, int)>();
        var free = new List<PixelRect> { new(0, 0, width, height) };
        foreach (var index in order)
        {
            var (w, h) = sizes[index];
            var fitting = free.Where(room => room.Width >= w && room.Height >= h).ToList();
            if (fitting.Count == 0) continue;
            var best = fitting.MinBy(room => (Math.Min(room.Width - w, room.Height - h), room.Y, room.X));
            placed.Add((index, best.X, best.Y));
            var taken = new PixelRect(best.X, best.Y, w, h);
            var rests = free.SelectMany(room => Without(room, taken)).ToList();
            free = [.. rests.Where((room, i) => !rests.Index().Any(other => Covers(other, (i, room))))];
        }
        return placed;
    }

    /// <summary>The largest rectangles that remain of a room.</summary>
    private static IEnumerable<PixelRect> Without(PixelRect room, PixelRect taken)
    {
        var (right, bottom) = (room.X + room.Width, room.Y + room.Height);
        var (takenRight, takenBottom) = (taken.X + taken.Width, taken.Y + taken.Height);
        if (taken.X >= right || takenRight <= room.X || taken.Y >= bottom || takenBottom <= room.Y)
        {
            yield return room;
            yield break;
        }
        if (taken.X > room.X) yield return room with { Width = taken.X - room.X };
        if (taken.Y > room.Y) yield return room with { Height = taken.Y - room.Y };
        if (takenRight < right) yield return room with { X = takenRight, Width = right - takenRight };
        if (takenBottom < bottom) yield return room with { Y = takenBottom, Height = bottom - takenBottom };
    }

    /// <summary>Of two equal rooms the first covers the second.</summary>
    private static bool Covers((int Index, PixelRect Room) outer, (int Index, PixelRect Room) inner)
    {
        var (a, b) = (outer.Room, inner.Room);
        return outer.Index != inner.Index && (a != b || outer.Index < inner.Index)
            && b.X >= a.X && b.Y >= a.Y && b.X + b.Width <= a.X + a.Width && b.Y + b.Height <= a.Y + a.Height;
    }
}
