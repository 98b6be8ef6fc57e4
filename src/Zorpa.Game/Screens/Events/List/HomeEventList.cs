/*
 * Shows either the list of running events or the large picture of one, on the same screen. _data
 * decides which: null stands for the list, and it also tells the base class what the "today" tick
 * is about. ShowEventList and ShowEventPopup set it first, then count the view as seen and draw.
 * OnPopUI only draws again what _data says. Clicks on a banner or the go button end in GoLink, a
 * sales popup or the picture.
 */
using System.Numerics;
using PB.Common;
using PB.Enum;
using PB.Event;

namespace Zorpa;

/// <summary>All running events, or one of them with its large picture.</summary>
[Bundleable("Home_P_EventList")]
public sealed partial class HomeEventList : NewsScreen
{
    /// <summary>A picture that is higher than its window by no more than this isn't worth a scroll.</summary>
    private const float Slack = 10;

    [Authored] private SceneObject _list = null!;
    [Authored] private ScrollView _banners = null!;
    [Authored] private SceneObject _empty = null!;
    [Authored] private SceneObject _popup = null!;
    [Authored] private ScrollView _view = null!;
    [Authored] private Image _picture = null!;
    [Authored] private Button _back = null!;
    [Authored] private Button _reward = null!;
    [Authored] private Button _go = null!;

    /// <summary>
    /// Null while the list is shown. It has to change before CountAsSeen and ShowTick, which act on
    /// Ticked.
    /// </summary>
    private PBPopupEventMaster? _data;
    private bool _nextList;
    /// <summary>
    /// The latest load of a large picture, kept so that the next one can stop it.
    /// </summary>
    private Routine? _loading;

    /// <summary>A link has closed everything, and what it leads to isn't open yet.</summary>
    public static bool IsOpenEventPopup => LoadingManager.IsServerLoadingShow;

    protected override PBPopupEventMaster? Ticked => _data;

    public void ShowEventList()
    {
        _data = null;
        EventManager.OnShowEventList();
        EventManager.SaveNoticeNew();
        CountAsSeen();
        ShowBanners();
    }

    /// <param name="nextList">It was opened from the list, and leads back there.</param>
    public void ShowEventPopup(PBPopupEventMaster data, bool nextList)
    {
        (_data, _nextList) = (data, nextList);
        EventManager.OnShowEventPopup(data.EventMaster.EventNo);
        CountAsSeen();
        ShowPicture(data);
    }

    /// <summary>
    /// Opens the event that is due next as a picture without a way back to the list, or the list
    /// when none is due.
    /// </summary>
    public override void OnShowEvent()
    {
        OnCloseUICallback += UIManager.CloseEventPopup;
        if (EventManager.GetCurrentEventPopup(PBPopupType.PopupNormal) is { } next) ShowEventPopup(next, nextList: false);
        else ShowEventList();
    }

    public void OnClickEventItem(PBPopupEventMaster data)
    {
        SoundManager.PlayButtonGlobalDefault();
        if (data.PopupType == PBPopupType.PopupSales)
        {
            // The sales popup replaces this screen; fromList tells it where the player came from.
            UIManager.Close(this);
            UIManager.ShowUI<HomeSalesPopup>()?.SetData(data, fromList: true);
        }
        else if (data.HasLargeBanner()) ShowEventPopup(data, nextList: true);
        else GoLink(data);
    }

    public void OnClickBack()
    {
        SoundManager.PlayButtonCancelDefault();
        ShowEventList();
    }

    /// <summary>What it brings comes by letter.</summary>
    public void OnClickReward()
    {
        SoundManager.PlayButtonGlobalDefault();
        // Taken before the request, so the answer marks the event that was clicked even if _data
        // has changed by then.
        var eventNo = _data!.EventMaster.EventNo;
        Server.Request<PBSuccessResponse>(ServerAPI.PopupEventReward(eventNo), _ =>
        {
            HomeMessageBox.OnNewLetter();
            EventManager.AddRewardedEvent(eventNo);
            // Leave is passed for both callbacks of the notice, and the screen stays open until
            // one of them runs.
            Dialogue.Show<BaseDialogue>(Dialogue.Notice("#ui_eventlpopup_msg_reward"), Leave, Leave);
        });

        void Leave() => UIManager.Close(this);
    }

    public void OnClickGo()
    {
        SoundManager.PlayButtonGlobalDefault();
        GoLink(_data!);
    }

    protected override void OnInit()
    {
        // The base class connects the tick button here.
        base.OnInit();
        SetHolder(_banners.Content.Object);
        _back.Clicked += OnClickBack;
        _reward.Clicked += OnClickReward;
        _go.Clicked += OnClickGo;
    }

    protected override void OnPopUI()
    {
        if (_data is null) ShowBanners();
        else ShowPicture(_data);
    }

    private void ShowBanners()
    {
        (_list.IsActive, _popup.IsActive) = (true, false);
        // Takes back the earlier banners first, or each return to the list would add them again.
        CollectAll();
        var events = EventManager.GetAllSmallBannerEvents();
        foreach (var running in events) GetContentItem<HomeEventItem>()?.SetData(running);
        _empty.IsActive = events is [];
        // Resets the scroll, which would otherwise stay where the player left it.
        _banners.Position = Vector2.UnitY;
        ShowTick();
    }

    private void ShowPicture(PBPopupEventMaster data)
    {
        (_list.IsActive, _popup.IsActive) = (false, true);
        _back.Object.IsActive = _nextList;
        _reward.Object.IsActive = data.IsReward();
        _go.Object.IsActive = data.LinkType != PBPopupLinkType.LinkNone;
        ShowTick();
        // The picture of another event may still be on its way.
        _loading?.Stop();
        // Removes the old picture at once, so it isn't seen under the new event while loading.
        _picture.Sprite = null;
        _loading = Run(ImageLoader.UpdateImage(_picture, data.LargeImageUrl(Setting.Language), callback: FitPicture));
    }

    private void FitPicture()
    {
        // Nothing was loaded, so the size and the scroll stay as they are.
        if (_picture.Sprite is not { } picture) return;
        _picture.Object.Area!.Resize(picture.Size);
        // In a window 800 high, a picture of 810 stays fixed and one of 811 can be scrolled.
        _view.Vertical = picture.Size.Y > _view.Object.Area!.Size.Y + Slack;
        _view.Position = Vector2.UnitY;
    }

    private void GoLink(PBPopupEventMaster data)
    {
        var link = data.Link(Setting.Language);
        // What matches no case does nothing: an event without a link, an empty web address, or an
        // external one that isn't a valid URI.
        switch (data.LinkType)
        {
            case PBPopupLinkType.LinkIngame: DeepLinkManager.RunDeepLink(link); break;
            case PBPopupLinkType.LinkEventNo: DeepLinkManager.OpenEvent(link); break;
            case PBPopupLinkType.LinkWebview when link != "": UIManager.ShowUI<HomeWebViewPopup>()?.SetUrl(link); break;
            case PBPopupLinkType.LinkExternal when link.IsValidURI(): Host.Web.Show(link); break;
        }
    }
}
