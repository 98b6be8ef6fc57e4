/*
 * Loads the banner of one event, fits the item to it, and passes clicks to HomeEventList.
 */
using PB.Event;

namespace Zorpa;

/// <summary>One event of the list: its banner, as large as the picture.</summary>
[Bundleable("Home_P_EventItem")]
public sealed class HomeEventItem : BaseView
{
    [Authored] private Image _bannerImg = null!;

    private PBPopupEventMaster _data = null!;

    public void SetData(PBPopupEventMaster data)
    {
        _data = data;
        // Keeps the previous event's banner from showing while the new one loads.
        _bannerImg.Sprite = null;
        Run(ImageLoader.UpdateImage(_bannerImg, data.SmallImageUrl(Setting.Language), callback: () =>
        {
            // Without a picture the area keeps its size.
            if (_bannerImg.Sprite is { } banner) _bannerImg.Object.Area!.Resize(banner.Size);
        }));
    }

    protected override void OnInit() => Object.Need<Button>().Clicked += () => ((HomeEventList)_parent!).OnClickEventItem(_data);
}
