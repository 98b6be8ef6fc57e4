/*
 * Lists the people whom this device knows, fixed in code, each with a key, name and picture path.
 */
namespace Zorpa.Sdk;

/// <summary>Somebody whose accounts this device knows.</summary>
internal sealed record Person(string Key, string Name, string Picture)
{
    public static IReadOnlyList<Person> All { get; } =
    [
        new("mina", "Mina", "friends/player_cat"),
        new("theo", "Theo", "friends/player_boat"),
        new("suri", "Suri", "friends/player_cactus"),
    ];
}
