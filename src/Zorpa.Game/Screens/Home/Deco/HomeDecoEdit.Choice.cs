using PB.Item;

namespace Zorpa;

/// <summary>What comes of a choice: it is placed, bought, or taken back.</summary>
public partial class HomeDecoEdit
{
    public void OnClickOKButton()
    {
        SoundManager.PlayButtonGlobalDefault();
        if (MasterData.GetDeco(_selectedDecoId) is not { } deco || !_selectedSpotActor.Exists()) return;
        if (AppDirector.Player!.Inventory.GetDeco(deco.Id) is not null) Switch(deco, _selectedSpotActor);
        else if (GoodsAlarm.Check(deco.SellType, deco.SellPrice)) Buy(deco, _selectedSpotActor);
        else ResetPreview();
    }

    public void OnClickCancelButton()
    {
        SoundManager.PlayButtonCancelDefault();
        ResetPreview();
    }

    /// <summary>For a decoration that the player has already.</summary>
    private void Switch(DecoData deco, SpotActor spot)
    {
        Home.Town?.SwitchDeco(spot, deco.Id);
        GoBack();
    }

    /// <summary>It is paid for and built at once. Should the server refuse, the town takes all of that back.</summary>
    private void Buy(DecoData deco, SpotActor spot)
    {
        var player = AppDirector.Player!;
        player.Inventory.AddDeco(deco.Id, status: false, closed: false);
        player.UseGoods(deco.SellType, deco.SellPrice);
        Home.Town?.BuildDecoWithNoRequest(spot, deco.Id);
        Server.Request<PBBuyDecoResponse>(
            ServerAPI.DECO_BUY, OnSuccessBuyDeco, refusal => Home.Town?.TakeBackDeco(deco.Id, refusal, deco.SellPrice), $"decoId={deco.Id}");
        GoBack();
        UIManager.ShowUI<HomeDecoDeduction>()?.SetSellData(spot.Object, deco.SellType, deco.SellPrice);
    }

    private static void OnSuccessBuyDeco(PBBuyDecoResponse reply)
    {
        Server.Request<PBUserDeco>(ServerAPI.DECO_PLACE, null, $"decoId={reply.UserDeco.DecoId}");
        AdjustService.SendEvent(AdjustService.Events.EVENT_USE_STAR);
    }

    /// <summary>To the screens from which the player came.</summary>
    private void GoBack()
    {
        UIManager.PopState();
        UIManager.Close(this);
    }
}
