/*
 * Finds overlaps by sweeping from left to right. Each Step measures all shapes, sorts them by left
 * edge, and compares each with those that start before it ends. Pairs found now but not in the
 * step before are collected in _begun, and listeners hear of them only after the sweep, when they
 * may add or remove shapes without disturbing it.
 */
namespace Zorpa.Engine;

/// <summary>Tells objects that ask for it when another shape begins to overlap one of theirs.</summary>
internal sealed class Overlaps
{
    private readonly List<Span> _spans = [];
    private readonly List<Pair> _begun = [];
    private HashSet<Pair> _before = [];
    private HashSet<Pair> _now = [];

    public void Add(TouchShape shape) => _spans.Add(new Span(shape, default, false));

    /// <summary>
    /// The shape must have been added: for an unknown one the index is -1, and RemoveAt throws.
    /// </summary>
    public void Remove(TouchShape shape) => _spans.RemoveAt(_spans.FindIndex(span => span.Shape == shape));

    public List<TouchShape> FindAll(Predicate<TouchShape> condition)
    {
        var found = new List<TouchShape>();
        foreach (var span in _spans)
            if (condition(span.Shape)) found.Add(span.Shape);
        return found;
    }

    public void Step()
    {
        if (Measure())
        {
            SortByLeftEdge();
            for (var i = 0; i < _spans.Count; i++) MeetThoseToTheRight(i);
        }
        (_before, _now) = (_now, _before);
        // Also done when nobody asks: _before is then empty, so overlaps that last until somebody
        // asks again are told as new.
        _now.Clear();

        // Whoever heard first may have destroyed it.
        foreach (var (asking, other) in _begun)
            if (other.Exists()) Listeners.Tell<IOverlapped, TouchShape>(asking.Object, other, (listener, shape) => listener.OnOverlapped(shape));
        _begun.Clear();
    }

    /// <summary>False when nobody asks.</summary>
    private bool Measure()
    {
        var isAsked = false;
        for (var i = 0; i < _spans.Count; i++)
        {
            var shape = _spans[i].Shape;
            var asks = Listeners.Wants<IOverlapped>(shape.Object);
            _spans[i] = new Span(shape, shape.Bounds, asks);
            isAsked |= asks;
        }
        return isAsked;
    }

    /// <summary>Little changes from step to step, so almost everything already stands where it belongs.</summary>
    private void SortByLeftEdge()
    {
        // Insertion sort in place: with left edges 1, 4, 3 the 4 moves one place right and the 3
        // takes its place.
        for (var i = 1; i < _spans.Count; i++)
        {
            var span = _spans[i];
            var place = i;
            for (; place > 0 && _spans[place - 1].Bounds.Min.X > span.Bounds.Min.X; place--) _spans[place] = _spans[place - 1];
            _spans[place] = span;
        }
    }

    private void MeetThoseToTheRight(int index)
    {
        var left = _spans[index];
        // Relies on the sorting: for a shape from 0 to 5 and others starting at 3, 5 and 6, the
        // loop ends at 6, since all later ones start no earlier.
        for (var i = index + 1; i < _spans.Count && _spans[i].Bounds.Min.X <= left.Bounds.Max.X; i++)
        {
            var right = _spans[i];
            if (!left.Asks && !right.Asks || left.Shape.Object == right.Shape.Object || !left.Shape.Overlaps(right.Shape)) continue;
            // Pairs have a direction, so when both sides ask, each gets its own notice.
            if (left.Asks) Note(new Pair(left.Shape, right.Shape));
            if (right.Asks) Note(new Pair(right.Shape, left.Shape));
        }
    }

    private void Note(Pair pair)
    {
        _now.Add(pair);
        if (!_before.Contains(pair)) _begun.Add(pair);
    }

    private readonly record struct Span(TouchShape Shape, Bounds Bounds, bool Asks);

    private readonly record struct Pair(TouchShape Asking, TouchShape Other);
}
