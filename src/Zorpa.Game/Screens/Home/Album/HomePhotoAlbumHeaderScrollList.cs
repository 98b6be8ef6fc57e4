namespace Zorpa;

/// <summary>A list of decorations outside of the editor's sheet.</summary>
public sealed class HomePhotoAlbumHeaderScrollList : ScrollListLayoutGroup;
