/*
 * Takes a signed-in player out of the title. GoToNextScene runs at the end of SceneProgress, once
 * BanCheck lets it, and goes through a reward dialogue only when the provider has changed and a
 * reward is waiting. Both ways meet in LoadResourceDownloadSceneOrIntro, which fetches the home
 * data before it picks a scene.
 */
using Zorpa.Sdk;

namespace Zorpa;

// From the title into the game.
public sealed partial class OstrelSceneManager
{
    /// <summary>Who has just moved to another account sees first what that brought.</summary>
    private void GoToNextScene()
    {
        var (previous, current) = (OstrelManager.PreviousProvider, OstrelManager.GetProviderString(Provider));
        if (previous != "" && previous != current)
        {
            // Stored even when no reward follows, so that one change of provider counts once.
            OstrelManager.PreviousProvider = current;
            // Without any reward the default pair has a null key, which the pattern turns down.
            if (RewardStorage.MigrationRewardInfo.FirstOrDefault() is { Key: not null, Value: > 0 } reward)
            {
                ShowReward(reward.Key, reward.Value);
                return;
            }
        }
        LoadResourceDownloadSceneOrIntro();
    }

    private void ShowReward(string itemId, int count)
    {
        Dialogue.Show<MigrationDialogue>(Dialogue.Table(
            DialogueHash.DIALOGUE_TABLE_KEY_REWARD_ID, itemId,
            DialogueHash.DIALOGUE_TABLE_KEY_REWARD_COUNT, count,
            DialogueHash.DIALOGUE_TABLE_KEY_DESCRIPTION, Provider switch
            {
                AuthProvider.AuthProviderVESSA => "#ui_login_confirm_gift_vessa",
                AuthProvider.AuthProviderFACEBOOK => "#ui_login_confirm_gift_facebook",
                _ => "",
            },
            DialogueHash.DIALOGUE_TABLE_KEY_SHOW_VESSA_PROVIDER, false,
            DialogueHash.DIALOGUE_TABLE_KEY_SHOW_FACEBOOK_PROVIDER, false,
            DialogueHash.DIALOGUE_TABLE_KEY_ACTIVE_X_BUTTON, false), OnSuccessGetMigrationReward, OnSuccessGetMigrationReward);
        RewardStorage.ClearMigrationReward();
    }

    private void OnSuccessGetMigrationReward()
    {
        RewardStorage.ClearReward();
        LoadResourceDownloadSceneOrIntro();
    }

    private void LoadResourceDownloadSceneOrIntro()
    {
        // In this state the sign-in buttons do nothing and Do starts no further step.
        _state = State.LOAD_SCENE;
        HomeDataInitializer.LoadHomeInfo(() =>
        {
            if (HomeDataInitializer.IsTutorialIntro && !StageWish.IsOpen) SceneManager.LoadIntroScene();
            else SceneManager.LoadResourceDownloadScene();
        });
    }
}
