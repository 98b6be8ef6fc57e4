/*
 * Moves a guest's town into an account in two steps: a sign-in with the new provider, then a
 * request to the game's server. Migrate notes the old provider and signs in, and only a successful
 * sign-in leads to RequestMigration. When the platform asks what to do about an account that has
 * data already, it calls OnMigrateAccount, which InitConfiguration registers.
 */
using PB.Auth;
using Zorpa.Sdk;

namespace Zorpa;

/// <summary>A guest's town moves into an account.</summary>
public static partial class OstrelManager
{
    /// <summary>Links the town with the messenger.</summary>
    public static void MigrateToVESSA() => Migrate(AuthProvider.AuthProviderVESSA, VessaLogin);

    public static void MigrateToFacebook() => Migrate(AuthProvider.AuthProviderFACEBOOK, FacebookLogin);

    /// <summary>
    /// The account has a town already, so the player sees both and chooses. Where they can't be shown, both stay: nobody may
    /// lose one without having seen it.
    /// </summary>
    public static void OnMigrateAccount(string existingUserKey, AuthManager.AuthUserDataMigrationHandlerCallbackDelegate answer)
    {
        // Without a key, a server login or a player there is nothing to compare, so the platform
        // gets its answer at once.
        if (existingUserKey == "" || !Server.IsLoginSuccess || AppDirector.Player is not { } player)
        {
            Cancel();
            return;
        }
        // Only the server knows the account's town, so its figures are fetched first; a failed
        // request cancels.
        Server.Request<PBUserInfoResponse>(ServerAPI.USER_INFO, Ask, _ => Cancel(), $"uid={existingUserKey}");

        void Ask(PBUserInfoResponse account)
        {
            // The platform's delegate travels with the figures of both towns, so that the dialogue
            // can pass on the choice.
            var towns = Dialogue.Table(
                DialogueHash.DIALOGUE_TABLE_KEY_DEVICE_STAGE_NO, player.MaxStageNo,
                DialogueHash.DIALOGUE_TABLE_KEY_DEVICE_COIN, player.Wallet.Coins,
                DialogueHash.DIALOGUE_TABLE_KEY_DEVICE_RUBY, player.Wallet.Rubies,
                DialogueHash.DIALOGUE_TABLE_KEY_ACCOUNT_STAGE_NO, account.Stage,
                DialogueHash.DIALOGUE_TABLE_KEY_ACCOUNT_COIN, account.Coin,
                DialogueHash.DIALOGUE_TABLE_KEY_ACCOUNT_RUBY, account.Ruby,
                DialogueHash.DIALOGUE_TABLE_KEY_IS_VESSA_ACCOUNT, Current.ToProvider == AuthProvider.AuthProviderVESSA,
                DialogueHash.DIALOGUE_TABLE_KEY_MIGRATION_ACCOUNT_ACTION, answer);
            if (!Dialogue.Show<DataMigrationDialogue>(towns, null, Cancel).Exists()) Cancel();
        }

        void Cancel() => answer(AuthUserDataMigrationOption.AuthMigrationUserCancel);
    }

    private static void Migrate(AuthProvider provider, Action<Action?, Action?> signIn)
    {
        LoadingManager.ShowServerConnectEffect();
        // Has to be read before signing in, because SocialType asks the platform for the present
        // provider. From guest to Facebook, the request then says "GUEST" and "FACEBOOK".
        PreviousProvider = GetProviderString(SocialType);
        signIn(() => RequestMigration(GetProviderString(provider)), () =>
        {
            LoadingManager.HideServerConnectEffect();
            Dialogue.Show<BaseDialogue>(Dialogue.Notice("#ui_login_confirm_fail"));
        });
    }

    /// <summary>
    /// Token and key are read only now, after the sign-in, so they are the new account's;
    /// PreviousProvider still names the old one.
    /// </summary>
    private static void RequestMigration(string provider) => Server.Request<PBMigrateResponse>(
        ServerAPI.MIGRATE,
        new PBMigrateRequest { From = PreviousProvider, To = provider, ToToken = AccessToken, ToUid = UserKey },
        OnSuccessChangeProvider,
        OnFailChangeProvider);

    private static void OnSuccessChangeProvider(PBMigrateResponse reply)
    {
        Server.Cookie = "";
        // Emptied first, so that rewards of an earlier move aren't mixed with those of this reply.
        RewardStorage.ClearMigrationReward();
        foreach (var reward in reply.RewardList) RewardStorage.AddMigrationReward(reward.ItemId, reward.Count);
        AppDirector.GotoIntro();
    }

    private static void OnFailChangeProvider(long code)
    {
        LoadingManager.HideServerConnectEffect();
        Debug.LogError("Fail Migration", code, $"Previous Provider : {PreviousProvider}, To Provider : {Current.ToProvider}");
    }
}
