/*
 * Holds one person's details as plain values: the game's own key, a name, a picture, and a
 * provider with the key they have there. Strings start empty, not null, and setters store what
 * they get unchecked.
 */
namespace Zorpa.Sdk;

/// <summary>Somebody whom the player knows, or the player.</summary>
public sealed class UserProfile : Record<UserProfile>
{
    private string _userKey = "";
    private string _displayName = "";
    private string _pictureUrl = "";
    /// <summary>
    /// Starts as the enum's zero value. It and _providerKey belong together, but neither setter
    /// touches the other, so set both.
    /// </summary>
    private AuthProvider _providerId;
    private string _providerKey = "";

    public UserProfile() { }

    public UserProfile(UserProfile other) => CopyData(other);

    /// <summary>Empty for those who don't play.</summary>
    public string getUserKey() => _userKey;
    public void setUserKey(string key) => _userKey = key;

    public string getDisplayName() => _displayName;
    public void setDisplayName(string name) => _displayName = name;

    public string getPictureUrl() => _pictureUrl;
    public void setPictureUrl(string url) => _pictureUrl = url;

    public AuthProvider getProviderId() => _providerId;
    public void setProviderId(AuthProvider provider) => _providerId = provider;

    /// <summary>Their key at that provider.</summary>
    public string getProviderKey() => _providerKey;
    public void setProviderKey(string key) => _providerKey = key;
}
