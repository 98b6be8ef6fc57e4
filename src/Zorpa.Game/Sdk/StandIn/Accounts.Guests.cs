using PB.Platform;

namespace Zorpa.Sdk;

internal sealed partial class Accounts
{
    /// <summary>Asked when the server doesn't know the guest any more.</summary>
    public AuthManager.AuthResetGuestUserHandlerDelegate? GuestReset { get; set; }

    private async Task SignInGuest()
    {
        // Whoever is signed in knows the key, too, should its file be damaged.
        var guest = _guest.Read() ?? (_current.Provider == AuthProvider.AuthProviderGuest ? new Guest(_current.ProviderKey, IsKnown: true) : Guest.New());
        try
        {
            await SignIn(guest).ConfigureAwait(false);
        }
        catch (PlatformException refusal) when (refusal.Code == (int)AuthManager.AuthManagerError.AuthManagerResetGuestUserFailedError)
        {
            if (!await Turn.Ask<bool>(AskForReset).ConfigureAwait(false)) throw;
            await SignIn(Guest.New()).ConfigureAwait(false);
        }
    }

    private async Task SignIn(Guest guest)
    {
        // Before anybody hears of it: an answer that gets lost must not cost the guest's town.
        _guest.Write(guest);
        var reply = await _server.Ask<PBSignInResponse>("platform/signin", new PBSignInRequest
        {
            Provider = PBProvider.ProviderGuest,
            ProviderKey = guest.Key,
            IsNewGuest = !guest.IsKnown,
        }).ConfigureAwait(false);
        _guest.Write(guest with { IsKnown = true });
        Welcome(AuthProvider.AuthProviderGuest, guest.Key, reply);
    }

    private void AskForReset(Action<bool> answer)
    {
        if (GuestReset is { } ask) ask(shouldReset => answer(shouldReset));
        else answer(false);
    }
}
