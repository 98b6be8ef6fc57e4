namespace Zorpa;

// A game can be written down, and played again from that.
public partial class Game
{
    private IGameWitness? _witness;

    /// <summary>Null in a game that nobody writes down or repeats.</summary>
    public static IGameWitness? Witness { get => HasInstance() ? Instance._witness : null; set => Instance._witness = value; }

    public static bool IsReplayGame() => HasInstance() && Instance.IsReplay;

    protected virtual bool IsReplay => false;

    /// <summary>For whatever lets the player decide something.</summary>
    public static void Tell(ChoiceType type, string of = "") => Witness?.OnChoice(new PlayerChoice(type, of));
}
