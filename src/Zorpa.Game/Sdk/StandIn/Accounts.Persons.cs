/*
 * Signs in with an account that the player picks from Person.All. SignInPerson sends the pick to
 * the server; a reply without an access token means that the player must first say which town
 * stays, and then the same request goes out again with that choice. Welcome keeps the credentials,
 * and a guest that has moved into the account is replaced by a new one.
 */
using PB.Platform;

namespace Zorpa.Sdk;

internal sealed partial class Accounts
{
    /// <summary>Asked which town stays when a guest has one and the account, too.</summary>
    public AuthManager.AuthUserDataMigrationHandlerDelegate? Migration { get; set; }

    private async Task SignInPerson(AuthProvider provider, bool hasTown)
    {
        var request = new PBSignInRequest
        {
            Provider = (PBProvider)provider,
            ProviderKey = (await Choose(provider).ConfigureAwait(false)).Key,
            HasTown = hasTown,
            GuestKey = _current.GuestKey,
        };
        var reply = await Ask().ConfigureAwait(false);
        if (reply.AccessToken == "")
        {
            // Only the two options named here go on. Any other answer, or null because no
            // Migration handler is set, ends the sign-in before credentials are kept.
            request.Choice = await Turn.Ask<AuthUserDataMigrationOption?>(answer => AskForTown(reply.UserKey, answer)).ConfigureAwait(false) switch
            {
                AuthUserDataMigrationOption.AuthLoadExistingUserData => PBTownChoice.TownOfAccount,
                AuthUserDataMigrationOption.AuthMigrateCurrentUserData => PBTownChoice.TownOfGuest,
                _ => throw new PlatformException(
                    (int)IdentityProviderError.IdentityProviderUserCanceledMigrationError, "The player wants to keep both towns."),
            };
            reply = await Ask().ConfigureAwait(false);
        }
        await Welcome(provider, request.ProviderKey, reply).ConfigureAwait(false);
        // Comes after Welcome, so the guest's key is given up only when the account's credentials
        // have been kept. The guest's other keys are carried over to the new one.
        if (reply.HasGuestMoved) await _guest.Keep(Guest.New(_guest.Read()?.Others ?? [])).ConfigureAwait(false);

        // Reads request when it is called, so the second call carries the Choice set in between.
        Task<PBSignInResponse> Ask() => _server.Ask<PBSignInResponse>("platform/signin", request);
    }

    private static async Task<Person> Choose(AuthProvider provider)
    {
        var title = provider == AuthProvider.AuthProviderVESSA ? "#ui_login_btn_vessa" : "#ui_login_btn_facebook";
        var choice = await Sheet.Ask(title, "#platform_account_desc", Person.All.Select(person => new SheetChoice(person.Name, person.Picture)))
            .ConfigureAwait(false);
        // The sheet's choices were built from Person.All in order, so the index fits both lists.
        return choice is { } index ? Person.All[index] : throw new PlatformException(
            (int)CredentialsProviderError.CredentialsProviderAuthAdapterUserCanceledError, "The player chose no account.");
    }

    private void AskForTown(string existingUserKey, Action<AuthUserDataMigrationOption?> answer)
    {
        if (Migration is { } ask) ask(existingUserKey, option => answer(option));
        else answer(null);
    }
}
