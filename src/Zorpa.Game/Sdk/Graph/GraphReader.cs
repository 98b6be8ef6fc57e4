using System.Runtime.CompilerServices;

namespace Zorpa.Sdk;

public delegate void GetUserProfileCallbackDelegate(bool isSuccess, bool isCache, UserProfile? userProfile, Error? error);

public delegate void GetUserProfilesCallbackDelegate(
    bool isSuccess, bool isCache, UserProfileList? userProfileList, Error? error);

public delegate void GetPagingUserProfilesCallbackDelegate(
    bool isSuccess, bool isCache, GraphProfileResponse? graphProfileResponse, Error? error);

public delegate void GetPagingUserKeysCallbackDelegate(
    bool isSuccess, bool isCache, GraphKeyResponse? graphKeyResponse, Error? error);

/// <summary>
/// What can be read of the player and of friends, whichever interface is asked. The short forms read the longest page from the
/// first friend on, leave out what belongs to the provider, and do without the network where they must.
/// </summary>
public abstract class GraphReader : PlatformObject
{
    internal const CacheLoadControl UsualPolicy = CacheLoadControl.PreferNetwork;

    private protected SocialGraph Native => Borrow<SocialGraph>();

    public void getProfile(GetUserProfileCallbackDelegate? callback, Delivery delivery) =>
        getProfile(callback, false, UsualPolicy, delivery);

    /// <summary>The device knows its player, so neither network nor cache is needed.</summary>
    public void getProfile(
        GetUserProfileCallbackDelegate? callback, bool isWithProviderInfo, CacheLoadControl cachePolicy, Delivery delivery) =>
        Call(() => Native.DescribeMe(isWithProviderInfo), delivery, (me, error) =>
            callback?.Invoke(error is null, false, me, error));

    public void getGameFriends(StringList userKeyListOfFriends, GetUserProfilesCallbackDelegate? callback, Delivery delivery) =>
        getGameFriends(userKeyListOfFriends, callback, false, UsualPolicy, delivery);

    public void getGameFriends(
        StringList userKeyListOfFriends, GetUserProfilesCallbackDelegate? callback, bool isWithProviderInfo,
        CacheLoadControl cachePolicy, Delivery delivery) =>
        Call(() => Native.Find(userKeyListOfFriends, isWithProviderInfo, cachePolicy), delivery, (found, error) =>
            callback?.Invoke(error is null, found.IsCached, found.Profiles, error));

    public void getGameFriends(GetPagingUserProfilesCallbackDelegate? callback, Delivery delivery) =>
        getGameFriends(callback, GraphService.GRAPH_OFFSET_MIN, delivery);

    public void getGameFriends(GetPagingUserProfilesCallbackDelegate? callback, int offset, Delivery delivery) =>
        getGameFriends(callback, offset, GraphService.GRAPH_LIMIT_MAX, delivery);

    public void getGameFriends(GetPagingUserProfilesCallbackDelegate? callback, int offset, int limit, Delivery delivery) =>
        getGameFriends(callback, offset, limit, false, UsualPolicy, delivery);

    public void getGameFriends(
        GetPagingUserProfilesCallbackDelegate? callback, int offset, int limit, bool isWithProviderInfo,
        CacheLoadControl cachePolicy, Delivery delivery) =>
        Read(true, offset, limit, isWithProviderInfo, cachePolicy, delivery, callback);

    public void getGameFriendUserKeys(GetPagingUserKeysCallbackDelegate? callback, Delivery delivery) =>
        getGameFriendUserKeys(callback, GraphService.GRAPH_OFFSET_MIN, delivery);

    public void getGameFriendUserKeys(GetPagingUserKeysCallbackDelegate? callback, int offset, Delivery delivery) =>
        getGameFriendUserKeys(callback, offset, GraphService.GRAPH_LIMIT_MAX, delivery);

    public void getGameFriendUserKeys(GetPagingUserKeysCallbackDelegate? callback, int offset, int limit, Delivery delivery) =>
        getGameFriendUserKeys(callback, offset, limit, UsualPolicy, delivery);

    public void getGameFriendUserKeys(
        GetPagingUserKeysCallbackDelegate? callback, int offset, int limit, CacheLoadControl cachePolicy, Delivery delivery) =>
        Read(true, offset, limit, false, cachePolicy, delivery, (isSuccess, isCache, page, error) =>
            callback?.Invoke(isSuccess, isCache, page is null ? null : GraphKeyResponse.Of(page), error));

    public void getNonGameFriends(GetPagingUserProfilesCallbackDelegate? callback, Delivery delivery) =>
        getNonGameFriends(callback, GraphService.GRAPH_OFFSET_MIN, delivery);

    public void getNonGameFriends(GetPagingUserProfilesCallbackDelegate? callback, int offset, Delivery delivery) =>
        getNonGameFriends(callback, offset, GraphService.GRAPH_LIMIT_MAX, delivery);

    public void getNonGameFriends(GetPagingUserProfilesCallbackDelegate? callback, int offset, int limit, Delivery delivery) =>
        getNonGameFriends(callback, offset, limit, UsualPolicy, delivery);

    /// <summary>They have no key but their provider's, so that is never left out.</summary>
    public void getNonGameFriends(
        GetPagingUserProfilesCallbackDelegate? callback, int offset, int limit, CacheLoadControl cachePolicy, Delivery delivery) =>
        Read(false, offset, limit, true, cachePolicy, delivery, callback);

    private void Read(
        bool arePlaying, int offset, int limit, bool isWithProviderInfo, CacheLoadControl cachePolicy, Delivery delivery,
        GetPagingUserProfilesCallbackDelegate? callback, [CallerMemberName] string operation = "") =>
        Call(() => Native.Read(arePlaying, offset, limit, isWithProviderInfo, cachePolicy), delivery, (found, error) =>
            callback?.Invoke(error is null, found.IsCached, found.Page, error), operation);
}
