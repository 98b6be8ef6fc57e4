namespace Zorpa;

/// <summary>A place in the album.</summary>
/// <param name="IsHave">The player owns the photo that belongs there.</param>
public sealed record PhotoGridData(PhotoListData PhotoData, bool IsHave);
