namespace Zorpa.Engine;

/// <summary>
/// What was read from one file: the pieces of every copy, and what fills them. First all pieces are made, then
/// filled, so that each can refer to any other.
/// </summary>
internal sealed class Plan
{
    private readonly Piece[] _pieces;
    private readonly Fill[] _fills;

    public Plan(IEnumerable<Piece> pieces)
    {
        _pieces = [.. pieces];
        _fills = [.. _pieces.SelectMany(FillsOf)];
    }

    public IReadOnlyList<Piece> Pieces => _pieces;

    /// <summary>A copy; returns its first piece.</summary>
    /// <param name="onError">Told of each value that a member refuses; without it the first one ends the copying.</param>
    public object Make(Host host, Action<Fill, Exception>? onError = null)
    {
        var made = new object[_pieces.Length];
        for (var i = 0; i < made.Length; i++) made[i] = _pieces[i].Make(made, host);
        foreach (var fill in _fills)
        {
            try
            {
                fill.Value.Fill(fill.Member, made[fill.Target], made);
            }
            catch (Exception error) when (onError is not null)
            {
                onError(fill, error);
            }
        }
        return made[0];
    }

    private static IEnumerable<Fill> FillsOf(Piece piece, int index) =>
        piece is PartPiece part ? part.Values.Select(value => new Fill(index, value.Key, value.Value)) : [];

    /// <param name="Target">Index of the piece.</param>
    internal readonly record struct Fill(int Target, AuthoredMember Member, PlannedValue Value);
}
