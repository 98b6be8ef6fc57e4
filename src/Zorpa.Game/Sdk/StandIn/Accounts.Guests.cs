using PB.Platform;

namespace Zorpa.Sdk;

internal sealed partial class Accounts
{
    private const int GuestGone = (int)AuthManager.AuthManagerError.AuthManagerResetGuestUserFailedError;

    /// <summary>Asked when the server doesn't know the guest any more.</summary>
    public AuthManager.AuthResetGuestUserHandlerDelegate? GuestReset { get; set; }

    private async Task SignInGuest()
    {
        // Whoever is signed in knows the key, too, should its file be damaged, and be it in a single letter.
        var guest = _guest.Read()
            ?? (_current.GuestKey is { Length: > 0 } known ? new Guest(known, IsKnown: true) : Guest.New());
        string[] all = [guest.Key, .. guest.Others, _current.GuestKey];
        string[] keys = [.. all.Where(key => !string.IsNullOrEmpty(key)).Distinct()];
        foreach (var key in keys)
        {
            var candidate = new Guest(key, guest.IsKnown || key != guest.Key) { Others = [.. keys.Except([key])] };
            if (await TrySignIn(candidate).ConfigureAwait(false)) return;
        }
        if (!await Turn.Ask<bool>(AskForReset).ConfigureAwait(false)) throw new PlatformException(GuestGone, "There is to be no new guest.");
        await SignIn(Guest.New(keys)).ConfigureAwait(false);
    }

    /// <summary>False for a guest whom the server doesn't know.</summary>
    private async Task<bool> TrySignIn(Guest guest)
    {
        try
        {
            await SignIn(guest).ConfigureAwait(false);
            return true;
        }
        catch (PlatformException refusal) when (refusal.Code == GuestGone)
        {
            return false;
        }
    }

    private async Task SignIn(Guest guest)
    {
        // Before anybody hears of it: an answer that gets lost must not cost the guest's town.
        await _guest.Keep(guest).ConfigureAwait(false);
        var reply = await _server.Ask<PBSignInResponse>("platform/signin", new PBSignInRequest
        {
            Provider = PBProvider.ProviderGuest,
            ProviderKey = guest.Key,
            IsNewGuest = !guest.IsKnown,
        }).ConfigureAwait(false);
        await _guest.Keep(guest with { IsKnown = true }).ConfigureAwait(false);
        await Welcome(AuthProvider.AuthProviderGuest, guest.Key, reply).ConfigureAwait(false);
    }

    private void AskForReset(Action<bool> answer)
    {
        if (GuestReset is { } ask) ask(shouldReset => answer(shouldReset));
        else answer(false);
    }
}
