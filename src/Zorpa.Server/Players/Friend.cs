namespace Zorpa.Backend;

/// <summary>Somebody whom players know from where they signed in. All know the same ones, who are made up.</summary>
/// <param name="Key">Theirs in the game as outside of it.</param>
/// <param name="Picture">The name of one of the game's own. Empty for none.</param>
internal sealed record Friend(string Key, string Name, string Picture, bool IsPlaying)
{
    public static IReadOnlyList<Friend> All { get; } =
    [
        new("juno", "Juno", "friends/player_cup", true),
        new("sora", "Sora", "friends/player_dog", true),
        new("kiki", "Captain Kiki", "friends/player_boat", true),
        new("prickles", "Prickles", "friends/player_cactus", true),
        new("ben", "Ben", "", true),
        new("lulu", "Lulu", "friends/player_cat", true),
        new("olive", "Aunt Olive", "friends/player_cactus", false),
        new("max", "Max", "friends/player_hill", false),
        new("nori", "Nori", "", false),
        new("pia", "Pia", "friends/player_cup", false),
        new("button", "Mr Button", "friends/player_dog", false),
        new("ella", "Ella", "friends/player_cat", false),
    ];
}
