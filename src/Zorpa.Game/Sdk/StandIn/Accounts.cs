/*
 * Runs sign-in, renewal and sign-out, and holds the current credentials. SignIn and Refresh pass
 * through Authorize, which admits one at a time and sees to the terms before the work starts. That
 * work ends in Welcome, which keeps the credentials on file and hands them to Tell; Tell replaces
 * _current and posts the change to the host. SignOut doesn't wait for a running sign-in but marks
 * it through _hasLeft.
 */
using PB.Platform;

namespace Zorpa.Sdk;

/// <summary>Signs in, one at a time, and remembers who did.</summary>
internal sealed partial class Accounts
{
    private readonly Host _host = Host.Current;
    private readonly Startup _startup = Host.Current.Service<Startup>();
    private readonly PlatformServer _server = Host.Current.Service<PlatformServer>();
    private readonly Terms _terms = Host.Current.Service<Terms>();
    private readonly PrivateFile<Credentials> _credentials = new("account");
    private readonly PrivateFile<Guest> _guest = new("guest");
    /// <summary>
    /// Volatile, like the flags below, because work may continue on another thread after
    /// ConfigureAwait(false) while others read these fields.
    /// </summary>
    private volatile Credentials _current;
    private volatile bool _isAuthorizing;
    /// <summary>
    /// Set by SignOut, cleared when the next authorization begins, and read by Welcome to refuse a
    /// reply that comes too late.
    /// </summary>
    private volatile bool _hasLeft;

    /// <summary>
    /// Without readable credentials the game starts with nobody signed in.
    /// </summary>
    public Accounts() => _current = _credentials.TryRead() ?? Credentials.Nobody;

    public static IReadOnlyList<AuthProvider> Providers { get; } =
        [AuthProvider.AuthProviderGuest, AuthProvider.AuthProviderFACEBOOK, AuthProvider.AuthProviderVESSA];

    public AuthManager.AuthManagerCredentialsChangedCallbackDelegate? CredentialsChanged { get; set; }

    public Credentials Current => _current;
    public bool IsAuthorizing => _isAuthorizing;

    public Task SignIn(AuthProvider provider)
    {
        // Read before Authorize, so what counts is the setting at the time of the call, however
        // long the player takes over the terms.
        var hasTown = StandInSettings.Read().AccountsHaveTowns;
        // The guest stands in Providers, too, so its arm has to come before the general one.
        return Authorize(() => provider switch
        {
            AuthProvider.AuthProviderGuest => SignInGuest(),
            _ when Providers.Contains(provider) => SignInPerson(provider, hasTown),
            _ => throw new PlatformException((int)AuthError.AuthProviderNotSupportedError, $"Nobody signs in with {provider}."),
        });
    }

    /// <summary>Guests prove themselves anew each time: nobody could help them if a token was lost.</summary>
    public Task Refresh() => Authorize(() => _current switch
    {
        { AccessToken: "" } => throw NotSignedIn(),
        { Provider: AuthProvider.AuthProviderGuest } => SignInGuest(),
        var (provider, key, _, token, _, _) => Renew(provider, key, token),
    });

    /// <summary>Whoever is just signing in stays out, too.</summary>
    public void SignOut()
    {
        // Set before the file goes, so that a reply reaching Welcome from now on is refused
        // instead of being kept.
        _hasLeft = true;
        _credentials.Delete();
        Tell(Credentials.Nobody);
    }

    public Task<string> GetCookie() =>
        _current.AccessToken is { Length: > 0 } token ? Task.FromResult($"{ServerAPI.COOKIE_LOGIN_TOKEN}={token}") : throw NotSignedIn();

    private static PlatformException NotSignedIn() =>
        new((int)AuthManager.AuthManagerError.AuthManagerNotAuthorizedError, "Nobody is signed in.");

    private async Task Authorize(Func<Task> work)
    {
        if (!_startup.IsInitialized)
            throw new PlatformException((int)AuthManager.AuthManagerError.AuthManagerOstrelSDKNotInitializedError, "The platform hasn't started.");
        // Exchange sets the flag and gives its former value in one step, so only one of two
        // simultaneous calls goes on. The other throws outside the try, and so doesn't clear the
        // flag that the first one holds.
        if (Interlocked.Exchange(ref _isAuthorizing, true))
            throw new PlatformException((int)AuthManager.AuthManagerError.AuthManagerIsAuthorizingError, "Somebody is signing in already.");
        // Cleared only once the flag is won: a call that was turned away must not undo a SignOut
        // meant for the running one.
        _hasLeft = false;
        try
        {
            // The terms are shown only if the configuration asks for them and they aren't accepted
            // yet. A refusal ends the sign-in before work sends anything.
            if (_startup.Configuration.getAuthTermOption() != AuthTermOption.AuthTermOptionsNone && !_terms.AreAccepted
                && !await _terms.Show().ConfigureAwait(false))
                throw new PlatformException((int)AuthManager.AuthManagerError.AuthManagerTermsRejectedError, "The player doesn't agree.");
            await work().ConfigureAwait(false);
        }
        finally
        {
            _isAuthorizing = false;
        }
    }

    /// <summary>
    /// The token alone goes to the server; provider and key are carried over unchanged into the new
    /// credentials.
    /// </summary>
    private async Task Renew(AuthProvider provider, string key, string token)
    {
        var reply = await _server.Ask<PBSignInResponse>("platform/refresh", token: token).ConfigureAwait(false);
        await Welcome(provider, key, reply).ConfigureAwait(false);
    }

    private async Task Welcome(AuthProvider provider, string key, PBSignInResponse reply)
    {
        if (_hasLeft) throw NotSignedIn();
        var credentials = new Credentials(provider, key, reply.UserKey, reply.AccessToken, reply.CreatedTime, reply.ExpireTime);
        // The file comes before Tell: if writing fails, _current stays as it was and nobody hears
        // of a change.
        if (credentials != _current) await _credentials.Keep(credentials).ConfigureAwait(false);
        Tell(credentials);
    }

    private void Tell(Credentials credentials)
    {
        // Equal credentials raise no event, as when SignOut is called while nobody is signed in.
        if (credentials == _current) return;
        _current = credentials;
        // CredentialsChanged is read when the posted action runs, so a handler set in the meantime
        // is the one that hears of it.
        _host.Post(() => CredentialsChanged?.Invoke(
            credentials.AccessToken != "", credentials.UserKey, credentials.Provider, credentials.PublicKey, ""));
    }
}
