namespace Zorpa;

/// <summary>A value that its column can't hold. <see cref="TableReader"/> adds where it stands.</summary>
public sealed class ColumnException(string column, string problem) : Exception(problem)
{
    public string Column => column;
}
