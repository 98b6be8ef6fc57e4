namespace Zorpa;

/// <summary>Somebody with an account to sign in with, as Facebook and the messenger would know them.</summary>
/// <param name="Picture">The name of one of the game's own.</param>
public sealed record Person(string Key, string Name, string Picture)
{
    public static IReadOnlyList<Person> All { get; } =
    [
        new("mina", "Mina", "friends/player_cat"),
        new("theo", "Theo", "friends/player_boat"),
        new("suri", "Suri", "friends/player_cactus"),
    ];

    /// <summary>Null for guests.</summary>
    public static Person? Find(string key) => All.FirstOrDefault(person => person.Key == key);
}
