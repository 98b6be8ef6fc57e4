namespace Zorpa.Sdk;

/// <summary>Why the messenger or another provider didn't tell who the player is.</summary>
public enum CredentialsProviderError
{
    CredentialsProviderAlreadyAuthorizingError = -61984,
    CredentialsProviderFailedToChangeProviderError = -61985,
    CredentialsProviderAuthAdapterUnavailableError = -61986,
    CredentialsProviderAuthAdapterFailedError = -62080,
    CredentialsProviderAuthAdapterUserCanceledError = -62081,
}
