/*
 * Shows a sales offer, as a single picture or as a ladder of pages, and controls how the player
 * may leave it. SetData stores the offer, reports it as shown and calls ShowOffer, which picks the
 * layout and hands over to ShowProduct for price and buttons. Data, _fromList and _step are shared
 * by the class's other halves, so they must be set before anything is drawn.
 */
using System.Numerics;
using PB.Enum;
using PB.Event;

namespace Zorpa;

/// <summary>An offer for a limited time: one product, or a ladder of several that are bought one after the other.</summary>
[Bundleable("Home_P_SalesEvent")]
public sealed partial class HomeSalesPopup : NewsScreen
{
    private static readonly Vector2 ACCUMULATION_BUTTON_POSITION = new(275, -898);
    private static readonly Vector2 INDIVIDUAL_BUTTON_POSITION = new(275, -880);

    [Authored] private SceneObject _individual = null!;
    [Authored] private Image _individualPicture = null!;
    [Authored] private SceneObject _accumulation = null!;
    [Authored] private SceneObject _buttons = null!;
    [Authored] private Button _back = null!;

    private bool _fromList;

    /// <summary>The offer that it shows.</summary>
    public PBPopupEventMaster Data { get; private set; } = null!;

    private bool IsLadder => Data.SalesType == PBEventConditionType.Accumulation;

    /// <summary>The player can have it another time, or has it all.</summary>
    private bool CanBeLeft => _fromList || Data.HasHomeIcon() || EventManager.IsMaxBuySalesPopup(Data);

    protected override PBPopupEventMaster? Ticked => _fromList ? null : Data;

    /// <param name="fromList">The player found it in the list of events, and can go back there.</param>
    public void SetData(PBPopupEventMaster data, bool fromList)
    {
        (Data, _fromList) = (data, fromList);
        EventManager.OnShowEventPopup(data.EventMaster.EventNo);
        CountAsSeen();
        ShowOffer();
    }

    /// <summary>
    /// Keeps the offer together with the way it was reached. SetUIData casts back to Offer, so it
    /// accepts no other kind of UIData.
    /// </summary>
    public override UIData GetUIData() => new Offer(Data, _fromList);

    /// <summary>Others may have been seen meanwhile.</summary>
    public override void SetUIData(UIData data) => (Data, _fromList) = ((Offer)data).Shown;

    public override void OnShowEvent()
    {
        // Subscribed before the lookup, so the callback is in place even when no offer is found
        // and the popup closes at once.
        OnCloseUICallback += UIManager.CloseEventPopup;
        if (EventManager.GetCurrentEventPopup(PBPopupType.PopupSales) is { } next) SetData(next, fromList: false);
        else UIManager.Close(this);
    }

    public override void OnClickClose()
    {
        // An offer with no home icon, not opened from the list and not bought up, would be hard to
        // find again, so closing it needs a confirmation.
        if (CanBeLeft)
        {
            base.OnClickClose();
            return;
        }
        SoundManager.PlayButtonCancelDefault();
        Dialogue.Show<BaseDialogue>(Dialogue.Message("#ui_salespopup_msg_onlypopup"), () =>
        {
            UIManager.Close(this);
            OnClickCloseUICallback?.Invoke();
        });
    }

    public void OnClickBack()
    {
        SoundManager.PlayButtonCancelDefault();
        UIManager.Close(this);
        UIManager.ShowUI<HomeEventList>()?.ShowEventList();
    }

    protected override void OnInit()
    {
        base.OnInit();
        InitLadder();
        _buy.Clicked += OnClickBuy;
        // Shares the buy handler: OnClickBuy checks Hindrance first and tells the reason instead
        // of buying.
        _sold.Clicked += OnClickBuy;
        _back.Clicked += OnClickBack;
    }

    /// <summary>
    /// Draws again without SetData's reporting, so a return to the popup isn't counted as another
    /// showing.
    /// </summary>
    protected override void OnPopUI() => ShowOffer();

    private void ShowOffer()
    {
        _back.Object.IsActive = _fromList;
        ShowTick();
        _buttons.Area!.AnchoredPosition = IsLadder ? ACCUMULATION_BUTTON_POSITION : INDIVIDUAL_BUTTON_POSITION;
        // Must come before Product is read, because Product looks up the item at _step. A step
        // left from a ladder could point past a single offer's item.
        if (IsLadder) ShowLadder();
        else _step = 0;
        // Without a known product both layouts are hidden, even though ShowLadder has just
        // switched its own on.
        var isForSale = Product is not null;
        (_accumulation.IsActive, _individual.IsActive) = (isForSale && IsLadder, isForSale && !IsLadder);
        ShowProduct();
        if (!_individual.IsActive) return;
        // Cleared first so that the previous offer's picture doesn't stay while this one loads.
        _individualPicture.Sprite = null;
        Run(ImageLoader.UpdateImage(_individualPicture, Data.LargeImageUrl(Setting.Language)));
    }

    private sealed class Offer(PBPopupEventMaster data, bool fromList) : UIData
    {
        public (PBPopupEventMaster Data, bool FromList) Shown => (data, fromList);
    }
}
