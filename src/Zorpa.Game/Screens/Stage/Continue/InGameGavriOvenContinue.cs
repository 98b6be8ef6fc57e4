using PB.Item;

namespace Zorpa;

/// <summary>The same while Gavri's oven is on, with the bread that would be lost.</summary>
[Bundleable("Ingame_P_GavriOvenContinue")]
public partial class InGameGavriOvenContinue : ContinuePopup
{
    [Authored] private Text _gavriOvenStepTxt = null!;
    [Authored] private GavriOvenTray _tray = null!;

    protected override bool AlwaysAsksTwice => true;

    /// <summary>Nobody pays for the sake of bread that is gone meanwhile.</summary>
    public override void OnClickOk()
    {
        if (EventManager.IsOnGavriOvenStageActive) HomeButtons.OpenWithNews(BuyWithNews);
        else base.OnClickOk();
    }

    protected override string GetDepthText() => Localizator.ToLocalString("#ui_event_wenri_continue2");

    /// <summary>The oven can also have gone cold while the player was in the shop.</summary>
    protected override void OnShow()
    {
        base.OnShow();
        if (Game.IngameItem.IsGavriOvenAtStake) ShowBread(Game.IngameItem.GavriOvenStartStep);
        else HomeButtons.TellEnd("#ui_event_wenri_end2", () => HandOverTo(UIManager.ShowUI<ContinuePopup>()));
    }

    private void ShowBread(int wins)
    {
        _gavriOvenStepTxt.Value = Localizator.ToLocalString("#ui_event_wenri_continue1", wins.ToStaticString());
        _tray.Show(wins);
    }

    private void BuyWithNews()
    {
        if (EventManager.IsOnGavriOven || UIManager.ShowUI<SalesDialogue>() is not { } offer)
        {
            base.OnClickOk();
            return;
        }
        offer.SetData("#ui_event_wenri_end1", _productInfo, Continue, SaleRuns);
        if (_productInfo.Form(SaleRuns) == OfferForm.Sale) offer.ActiveSaleTag();
        UIManager.ShowUI<HomeTopBar>();
    }
}
