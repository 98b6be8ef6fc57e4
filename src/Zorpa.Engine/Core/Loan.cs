namespace Zorpa.Engine;

/// <summary>
/// Changes a value of somebody else for a while. What others set meanwhile counts as the new original,
/// so nothing they did is lost when the loan ends.
/// </summary>
internal struct Loan<T>
{
    private T _original;
    private T _lent;
    private bool _isOut;

    /// <summary>The value without the loan.</summary>
    public readonly T Original(T current) => _isOut && EqualityComparer<T>.Default.Equals(current, _lent) ? _original : current;

    /// <summary>Takes note of the current value and hands back what to set instead.</summary>
    public T Take(T current, T instead)
    {
        _original = Original(current);
        _isOut = true;
        return _lent = instead;
    }

    /// <summary>What to set now that the loan ends.</summary>
    public T End(T current)
    {
        var original = Original(current);
        _isOut = false;
        return original;
    }
}
