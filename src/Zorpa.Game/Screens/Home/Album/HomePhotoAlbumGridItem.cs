namespace Zorpa;

/// <summary>The same without a heart and a sound, in a list that keeps its selection by itself.</summary>
public sealed class HomePhotoAlbumGridItem : HomeDecoEditDecoItem
{
    protected override void OnClick()
    {
        Group.ToggleGroup(this);
        Choose();
    }
}
