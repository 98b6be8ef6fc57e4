namespace Zorpa;

/// <summary>The photos that the visitors have taken.</summary>
[Bundleable("Home_Album")]
[Later("the photos")]
public class HomePhotoAlbumPopup : BaseUI;
