/*
 * Compares two records of an object on a cell by kind and life alone, through Equals and the
 * operators, and accepts null on either side.
 */
namespace Zorpa;

/// <summary>What lay on a cell, as it was at some moment.</summary>
public sealed class RestoreOnCellObjectInfo(OnCellObjectType type, int life) : IEquatable<RestoreOnCellObjectInfo>
{
    public OnCellObjectType ObjectType { get; } = type;

    public int Life { get; } = life;

    public static bool operator ==(RestoreOnCellObjectInfo? a, RestoreOnCellObjectInfo? b) => a is null ? b is null : a.Equals(b);

    public static bool operator !=(RestoreOnCellObjectInfo? a, RestoreOnCellObjectInfo? b) => !(a == b);

    public bool Equals(RestoreOnCellObjectInfo? other) => other is not null && other.ObjectType == ObjectType && other.Life == Life;

    public override bool Equals(object? other) => Equals(other as RestoreOnCellObjectInfo);

    /// <summary>
    /// Built from the same two values as Equals, so equal records share a hash: kind 1 with life 2
    /// gives 397 ^ 2 = 399.
    /// </summary>
    public override int GetHashCode() => Life ^ ((int)ObjectType * 397);
}
