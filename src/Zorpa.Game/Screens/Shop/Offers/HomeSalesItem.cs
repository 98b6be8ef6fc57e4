using PB.Event;

namespace Zorpa;

/// <summary>The picture of one product of an offer.</summary>
[Bundleable("Home_P_SalesItem")]
public sealed class HomeSalesItem : BaseView
{
    [Authored] private Image _picture = null!;

    public void UpdateItem(PBPopupEventMaster data, int index)
    {
        _picture.Sprite = null;
        Run(ImageLoader.UpdateImage(_picture, data.ProductImageUrl(index + 1, Setting.Language)));
    }
}
