/*
 * Keeps replies in memory by key, within the number of bytes that the configuration allows. Load
 * decides by the request's control whether to look here first, to ask the network, or to fall back
 * on a kept reply when the network fails. Find and Keep hold the lock only for their own short
 * work, never while a reply is awaited, so two calls for one key may both ask, and the later reply
 * stays.
 */
namespace Zorpa.Sdk;

/// <summary>
/// Replies that the platform may use again, for calls from any thread. What nobody wanted for longest makes room first.
/// </summary>
internal sealed class HttpCache
{
    private readonly Startup _startup = Host.Current.Service<Startup>();
    /// <summary>
    /// In order of use: the entry at index 0 was wanted longest ago.
    /// </summary>
    private readonly OrderedDictionary<string, (object Reply, int Size)> _kept = [];
    private readonly Lock _lock = new();

    public long Size { get; private set; }

    public void Clear()
    {
        lock (_lock)
        {
            _kept.Clear();
            Size = 0;
        }
    }

    /// <summary>What never arrives is a <see cref="PlatformException"/>.</summary>
    /// <param name="sizeOf">In bytes, or 0 for what must not be used again.</param>
    public async Task<(T Reply, bool IsCached)> Load<T>(
        CacheLoadControl control, string key, Func<Task<T>> ask, Func<T, int> sizeOf) where T : class
    {
        if (control is CacheLoadControl.PreferCache or CacheLoadControl.AlwaysCache && Find(key) is T kept) return (kept, true);
        if (control == CacheLoadControl.AlwaysCache)
            throw new PlatformException((int)ApiError.NetworkError, "The cache doesn't have it.");
        try
        {
            var reply = await ask().ConfigureAwait(false);
            if (control != CacheLoadControl.AlwaysNetwork) Keep(key, reply, sizeOf(reply));
            return (reply, false);
        }
        catch (PlatformException error) when (
            control == CacheLoadControl.PreferNetwork && error.Code == (int)ApiError.NetworkError && Find(key) is T known)
        {
            return (known, true);
        }
    }

    private object? Find(string key)
    {
        lock (_lock)
        {
            // Taking the entry out and adding it again moves it to the end, so even a look changes
            // what makes room first.
            if (!_kept.Remove(key, out var entry)) return null;
            _kept.Add(key, entry);
            return entry.Reply;
        }
    }

    private void Keep(string key, object reply, int size)
    {
        lock (_lock)
        {
            // The former reply goes even when the new one can't stay, so an outdated one isn't
            // found later.
            if (_kept.Remove(key, out var former)) Size -= former.Size;
            var room = _startup.Configuration.getNetworkConfiguration().getMaximumCacheSize();
            if (size <= 0 || size > room) return;
            _kept.Add(key, (reply, size));
            // With room for 100, kept sizes 60 and 30 and a new 50, the sum is 140; dropping the
            // 60 leaves 80. The new entry is last and fits alone, so it stays.
            for (Size += size; Size > room; _kept.RemoveAt(0)) Size -= _kept.GetAt(0).Value.Size;
        }
    }
}
