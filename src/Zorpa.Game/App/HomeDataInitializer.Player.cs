/*
 * Turns the home info reply into a new Player and hands the remaining parts to the events,
 * lessons, achievements and server settings. FetchHomeInfo calls TakeOver, and an exception thrown
 * here makes that step of the login fail.
 */
using PB.Home;

namespace Zorpa;

// A new player comes with every home info; all later replies only change that one.
public static partial class HomeDataInitializer
{
    private static void TakeOver(PBHomeResponse reply)
    {
        // Comes first, so that the steps below find the new player in AppDirector.Player.
        SetPlayer(reply);
        LearnedLessons.Restore();
        EventManager.SetPurchasedSalesPopupEvents(reply.UserSalesPopupEvent);
        EventManager.SetUserMissionChar(reply.UserMissionChar);
        EventManager.SetInviteEventCount(reply.InviteEventCount);
        EventManager.UpdateGavriOvenEventUserData(reply.UserVictoryEvent);
        GoStopInformation.ClearAllState();
        UserAchievement.SetUserEventData(reply);
        ServerSetting.VessaNotiEnable = reply.Push;
    }

    private static void SetPlayer(PBHomeResponse reply)
    {
        var player = new Player
        {
            InGameCharacterId = reply.IngameChId,
            NextMainStageNo = reply.NextStageNo,
            MaxStageNo = reply.MaxStageNo,
            LastCompleteSequenceTutorialId = reply.UserTutorial,
            WarningMessage = reply.WarnMessageKey,
        };
        AppDirector.Player = player;
        // AddRange appends, which is right only because these lists belong to the player just
        // made.
        player.CharactersInInventory.AddRange(reply.UserCharacters.Select(character => new Character(character)));
        player.CompletedSuddenlyTutorialIds.AddRange(reply.UserSuddenlyTutorialList);
        player.RewardPhotoSetList.AddRange(reply.UserPhotoSetNo);
        // The timer is bound to this player's wallet, so it has to be set again for each new
        // player.
        TimeManager.SetTimer("Heart", player.Wallet.CheckDeltaTime);

        foreach (var deco in reply.UserDecos) player.Inventory.AddDeco(deco.DecoId, deco.DecoStatus, deco.MissionClosed);
        foreach (var item in reply.UserItems) player.Inventory.AddItem(item.ItemId, item.Amount);
        foreach (var photo in reply.UserPhotos) player.Inventory.AddPhoto(photo.PhotoId);
    }
}
