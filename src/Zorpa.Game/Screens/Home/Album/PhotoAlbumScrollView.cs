using System.Numerics;

namespace Zorpa;

/// <summary>The photos of the album, set by set. Each set can be folded.</summary>
public sealed class PhotoAlbumScrollView : SectionedVerticalGridScrollList
{
    public void ShowSections(IReadOnlyList<PhotoAlbumSectionData> sections)
    {
        Object.Need<ScrollView>().Position = Vector2.UnitY;
        InitScrollView([.. sections.Select(section => section.Photos)], sections);
    }

    public void ExpandSection(int section, bool isExpanded)
    {
        HeaderOf<PhotoAlbumSectionData>(section).IsSectionExpanded = isExpanded;
        FindHeader(section)?.UpdateItem();
        Rearrange();
    }

    /// <summary>Lets a set shine that the player sees for the first time.</summary>
    public void PlayNewSetEffect(int section) => (FindHeader(section) as PhotoAlbumGridViewHeader)?.PlayNewEffect();

    /// <summary>From the upper edge of the header to below the last photo.</summary>
    public float OpenedSizeOf(PhotoAlbumSectionData section) => HeaderSize.Y + HeightOf(section.AllPhotoCount);

    protected override bool IsFolded(int section) => !HeaderOf<PhotoAlbumSectionData>(section).IsSectionExpanded;
}
