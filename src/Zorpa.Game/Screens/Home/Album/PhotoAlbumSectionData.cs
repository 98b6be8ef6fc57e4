namespace Zorpa;

/// <summary>A set of photos in the album.</summary>
public sealed class PhotoAlbumSectionData(PhotoSetData set, IReadOnlyList<PhotoGridData> photos)
{
    public PhotoSetData SetData => set;

    /// <summary>In the order in which they are shown.</summary>
    public IReadOnlyList<PhotoGridData> Photos => photos;

    public int AllPhotoCount => photos.Count;
    public int EarnedPhotoCount { get; } = photos.Count(photo => photo.IsHave);

    /// <summary>Its photos are seen below the header.</summary>
    public bool IsSectionExpanded { get; set; }
}
