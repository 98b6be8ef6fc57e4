using PB.Character;
using PB.Common;
using PB.Enum;
using PB.Mission;

namespace Zorpa;

// Who plays the next stage, and who joins the player.
public static partial class CharacterManager
{
    // What the server answers to a draw that it can't make: the offer has changed or ended.
    private const long GachaChanged = 1303;
    private const long GachaEnded = 1306;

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

    /// <summary>Other failures than these leave the gacha open, and the player tries again.</summary>
    public static void OnGachaFail(long code)
    {
        ResumeGachaScroll();
        if (code is not (GachaChanged or GachaEnded)) return;
        Dialogue.Show<BaseDialogue>(Dialogue.Notice("#ui_gacha_danger"), () =>
        {
            Home.EnableGlobalAction = true;
            UIManager.CloseUI<HomeGachaAppear>();
            UIManager.CloseUI<HomeGacha>();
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
        Server.Request<PBGachaResponse>(
            ServerAPI.GACHA, reply => OnGachaSuccess(reply, eventNo, billingId, callback), OnGachaFail,
            $"eventNo={eventNo}", $"billingId={billingId}");
    }
}
