using PB.Character;
using PB.Common;
using PB.Enum;
using PB.Mission;

namespace Zorpa;

// Who plays the next stage, and who joins the player.
public static partial class CharacterManager
{
    // What the server answers to a draw that it can't make: the event has ended, or nobody is left.
    private const long SoldOut = 1306;

    /// <summary>Takes another character into stages, once the server has agreed.</summary>
    public static void ChangeInGameCharacter(string id, Action? callback) =>
        Server.Request<PBStringResponse>(ServerAPI.CHANGE_INGAME_CHARACTER, _ =>
        {
            AppDirector.Player?.InGameCharacterId = id;
            callback?.Invoke();
        }, $"charId={id}");

    /// <summary>Calls a new character, when the player can pay for it and agrees.</summary>
    public static void GachaCharacter(int eventNo, string billingId, Action? callback)
    {
        if (MasterData.GetShopItem(billingId) is not { } product || !GoodsAlarm.Check(product.SellType, product.SellPrice)) return;
        if (UIManager.ShowUI<HomePurchasePopup>() is not { } popup) return;
        Home.EnableGlobalAction = false;
        popup.SetData(product.SellType, product.SellPrice,
            () => Draw(eventNo, billingId, callback), () => Home.EnableGlobalAction = true,
            "#character_buy_check", "#ui_gacha_confirm");
    }

    public static void OnGachaSuccess(PBGachaResponse reply, int eventNo, string billingId, Action? callback)
    {
        AdjustService.SendEvent(AdjustService.Events.EVENT_CHARACTER_GACHA);
        var wasMaxLevel = ObtainCharacter(reply.GachaCharId);
        if (HomeGachaAppear.RareOneMore)
            HomeGachaAppear.SendGachaBrenix(eventNo, HomeGachaAppear.BuyRuby ? PBBrenixGachaType.InAppPurchase : PBBrenixGachaType.Purchase);
        ResumeGachaScroll();
        UIManager.ShowUI<HomeGachaAppear>()?.SetData(eventNo, billingId, reply.GachaCharId, reply.NextGachaGrade, wasMaxLevel);
        BeginMission(reply.CharTutorialMission);
        callback?.Invoke();
    }

    /// <summary>Everybody waits for what a new character has in mind, if it has.</summary>
    public static void BeginMission(PBUserMission? mission)
    {
        if (mission is null) return;
        Home.Characters?.RemoveAllMissions();
        EventManager.AddMissionByGacha(mission);
    }

    /// <summary>Nobody came, and the player hears why. All can be touched again.</summary>
    public static void OnGachaFail(long code)
    {
        ResumeGachaScroll();
        Home.EnableGlobalAction = true;
        if (code is not (PBExtension.EventOver or SoldOut))
        {
            AppDirector.ShowErrorDialogue(code);
            return;
        }
        // The way back to the gacha leads past what has changed.
        EventManager.Check();
        Dialogue.Show<BaseDialogue>(Dialogue.Notice("#ui_gacha_danger"), () =>
        {
            UIManager.CloseUI<HomeGachaAppear>();
            UIManager.CloseUI<HomeGacha>();
            HomeGacha.GoBackToTown();
        });
    }

    /// <summary>One more of a character, unless it can't grow any further: then this is true, and nothing is added.</summary>
    public static bool ObtainCharacter(string id)
    {
        HomeGacha.LastBuyCharId = id;
        if (GetCharacter(id) is not { } character)
        {
            AddCharacter(id, 1);
            return false;
        }
        if (character.IsMaxLevel) return true;

        var before = character.Level;
        character.AddAmount(1);
        if (character.IsMaxLevel) AdjustService.SendEvent(AdjustService.Events.EVENT_CHARACTER_LEVEL_UP_MAX);
        else if (character.Level > before) AdjustService.SendEvent(AdjustService.Events.EVENT_CHARACTER_LEVEL_UP);
        return false;
    }

    public static void StopGachaScroll() => UIManager.GetUI<HomeGacha>()?.StopScroll();

    public static void ResumeGachaScroll() => UIManager.GetUI<HomeGacha>()?.ResumeScroll();

    private static void Draw(int eventNo, string billingId, Action? callback)
    {
        StopGachaScroll();
        Server.Report<PBGachaResponse>(
            ServerAPI.GACHA, null, reply => OnGachaSuccess(reply, eventNo, billingId, callback), OnFailed, isQuiet: false,
            $"eventNo={eventNo}", $"billingId={billingId}");

        // Without an answer nobody knows whether it is paid for. Only the same request can't cost anything twice.
        static void OnFailed(long code, Action sendAgain)
        {
            if (code != 0) OnGachaFail(code);
            else Dialogue.ShowAboveCovers<ImagePopup>(Dialogue.TryAgain(PBExtension.ConnectFail), sendAgain, AppDirector.GotoLogin);
        }
    }
}
