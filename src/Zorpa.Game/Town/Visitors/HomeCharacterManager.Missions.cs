/*
 * Reports to the server what was done for a visitor, then books the answer. The three mission
 * calls each fill one field of the request and share one sender; fetching a photo has its own
 * request and answer. The answer handlers are static and look the visitor up again by id, so
 * wallet, missions and inventory change first and the visitor reacts only if it is still there.
 * Both handlers end by asking for new wishes.
 */
using PB.Common;
using PB.Mission;

namespace Zorpa;

// The server hears of what was done for a visitor. What it answers counts even if the player has left the town meanwhile.
public sealed partial class HomeCharacterManager
{
    public void ClearDecoMission(PBUserMission mission, string charId, string decoId) =>
        Clear(mission, charId, new PBMissionClearRequest { DecoId = decoId });

    /// <param name="toCharId">Who kept it company.</param>
    public void ClearCharacterMission(PBUserMission mission, string charId, string toCharId) =>
        Clear(mission, charId, new PBMissionClearRequest { CharId = toCharId });

    public void ClearStoryMission(PBUserMission mission, string charId, bool isRight) =>
        Clear(mission, charId, new PBMissionClearRequest { StoryClear = isRight });

    public void ClearStoryReward(PBUserMission mission, string charId) => Server.Request<PBStringResponse>(
        ServerAPI.MISSION_REMAIN, reply => OnSuccessStoryReward(mission, reply, charId), AppDirector.ShowErrorDialogue, $"seq={mission.Seq}");

    private static void Clear(PBUserMission mission, string charId, PBMissionClearRequest request)
    {
        (request.Seq, request.ClearTime) = (mission.Seq, TimeManager.NowUnixTimeMilliSeconds / 1000);
        Server.Request<PBMissionClearResponse>(
            ServerAPI.MISSION_CLEAR, request,
            reply => OnResponseMissionClear(mission, reply, charId, request),
            code =>
            {
                // Nothing has been booked yet, so the mission stays; only the visitor is released
                // from the talk.
                Home.Characters?.GetHomeCharacter(charId)?.EndInteraction();
                AppDirector.ShowErrorDialogue(code);
            });
    }

    private static void OnResponseMissionClear(
        PBUserMission mission, PBMissionClearResponse reply, string charId, PBMissionClearRequest request)
    {
        var (wallet, inventory) = (AppDirector.Player!.Wallet, AppDirector.Player.Inventory);
        // Must come before SetHeart, which overwrites the start values. With 40 hearts in the
        // wallet and 55 in the reply, the gain runs from 40 to 55; afterwards it would run from 55
        // to 55.
        var hearts = new HeartGain(wallet.Hearts, reply.Heart, wallet.HeartLevel, reply.ClearReward);
        wallet.SetHeart(reply.Heart, reply.HeartLevel);
        EventManager.RemoveMission(mission);
        // A wrongly remembered story loses its mission too, but earns no reward to fetch.
        if (request.StoryClear) EventManager.AddStoryReward(mission.Seq, charId);
        if (request.CharId != "") EventManager.AddUserMissionChar(charId, request.CharId);
        if (reply.ClosedDecoId != "") inventory.MissionCloseDeco(reply.ClosedDecoId);
        if (wallet.IsMaxHeart) EventManager.OnMaxHeart();
        // Null (no town or no such visitor) counts like false: no hearts will fly, so the gauge is
        // refreshed here.
        if (Home.Characters?.GetHomeCharacter(charId)?.OnMissionCompleted(mission, hearts, request.StoryClear) is not true)
            UIManager.GetUI<HomeHeartButton>()?.Invalidate();
        AskForWishes();
    }

    private static void OnSuccessStoryReward(PBUserMission mission, PBStringResponse reply, string charId)
    {
        EventManager.RemoveMission(mission);
        ListStorage.AddNewPhoto(reply.Val);
        AppDirector.Player!.Inventory.AddPhoto(reply.Val);
        // The reply's value is the photo's id. Without the visitor the photo is still kept, but
        // its screen isn't shown.
        Home.Characters?.GetHomeCharacter(charId)?.OnStoryRewardCompleted(mission, reply.Val);
        AskForWishes();
    }

    /// <summary>Each visitor has one at a time, and thinks of the next one when that is done. The player may stay for it.</summary>
    private static void AskForWishes() => EventManager.UpdateUserContents();
}
