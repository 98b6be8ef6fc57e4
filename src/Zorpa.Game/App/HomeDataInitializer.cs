using System.Collections;
using PB.Home;

namespace Zorpa;

/// <summary>Fetches what the game must know of its player between signing in and the first scene, one thing after the other.</summary>
[Later("events, friends and ranks, and the choice of the scene that follows")]
public static class HomeDataInitializer
{
    public static void LoadHomeInfo(Action? callback) => Util.Run(Load(callback));

    /// <summary>Nobody can play without all of this.</summary>
    private static IEnumerator Load(Action? callback)
    {
        using var cover = LoadingManager.HoldServerConnectEffect();
        bool? isComplete = null;
        EventManager.Check(() => CountStorage.RequestItemUse(() => Server.Request<PBHomeResponse>(ServerAPI.HOME_INFO, reply =>
        {
            // It stays so when something in it can't be taken over.
            isComplete = false;
            TakeOver(reply);
            isComplete = true;
        }, _ => isComplete = false)), () => isComplete = false);
        yield return Wait.Until(() => isComplete is not null);

        if (isComplete == true) callback?.Invoke();
        else GoBack();
    }

    private static void GoBack() =>
        Dialogue.ShowAboveCovers<ImagePopup>(Dialogue.BadNews(PBExtension.UnknownError), AppDirector.GotoLogin, AppDirector.GotoLogin);

    private static void TakeOver(PBHomeResponse reply)
    {
        SetPlayer(reply);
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
        player.CharactersInInventory.AddRange(reply.UserCharacters.Select(character => new Character(character.CharId, character.Amount)));
        player.CompletedSuddenlyTutorialIds.AddRange(reply.UserSuddenlyTutorialList);
        player.RewardPhotoSetList.AddRange(reply.UserPhotoSetNo);
        TimeManager.SetTimer("Heart", player.Wallet.CheckDeltaTime);

        foreach (var deco in reply.UserDecos) player.Inventory.AddDeco(deco.DecoId, deco.DecoStatus, deco.MissionClosed);
        foreach (var item in reply.UserItems) player.Inventory.AddItem(item.ItemId, item.Amount);
        foreach (var photo in reply.UserPhotos) player.Inventory.AddPhoto(photo.PhotoId);
    }
}
