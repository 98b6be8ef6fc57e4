namespace Zorpa.Engine;

/// <summary>
/// Everything that content made, by kind and name ("interface/panel"). Letter case plays no part in names.
/// </summary>
public sealed class Assets : IDisposable
{
    private readonly Dictionary<(Type Kind, string Name), object> _loaded = [];

    internal Assets(Host host) => Host = host;

    internal Host Host { get; }

    /// <summary>The asset, or null when there is none of that kind and name.</summary>
    public T? Find<T>(string name) where T : class => _loaded.GetValueOrDefault((typeof(T), name.ToLowerInvariant())) as T;

    /// <summary>The asset, or an error that names it.</summary>
    public T Load<T>(string name) where T : class =>
        Find<T>(name) ?? throw new FileNotFoundException($"There is no {typeof(T).Name} named \"{name}\" in the content.");

    /// <summary>Adds an asset that was made while the game runs.</summary>
    public void Add<T>(string name, T asset) where T : class => _loaded[(typeof(T), name.ToLowerInvariant())] = asset;

    public void Dispose() { }
}
