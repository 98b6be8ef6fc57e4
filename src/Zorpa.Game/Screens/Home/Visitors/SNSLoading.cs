namespace Zorpa;

/// <summary>A new photo is uncovered.</summary>
[Bundleable("SNSLoading")]
public sealed class SNSLoading : BaseUI
{
    public void SetPhotoId(string photoId) { }
}
