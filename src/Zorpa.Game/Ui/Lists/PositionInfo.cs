namespace Zorpa;

/// <summary>A row of a list with sections.</summary>
public readonly record struct PositionInfo(int Section, int Row) : IComparable<PositionInfo>
{
    /// <summary>Instead of the rows of a folded section.</summary>
    public const int Fold = -1;

    public int CompareTo(PositionInfo other) => (Section, Row).CompareTo((other.Section, other.Row));
}
