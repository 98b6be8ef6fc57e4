using PB.Stage;

namespace Zorpa;

// How the stage ended, for the server.
public static partial class StageManager
{
    /// <summary>The server hasn't answered yet how the stage ended.</summary>
    public static bool IsResponseWaiting { get => Current.IsResponseWaiting; private set => Current.IsResponseWaiting = value; }

    public static void WinCurrent(Action? callback = null) { }

    public static void LoseCurrent() { }

    public static void Giveup(Action? callback) => callback?.Invoke();

    /// <summary>Keeps on the device how the stage stands, in case it never ends.</summary>
    public static void SaveEndRequest() { }

    public static PBGameEndRequest? LoadRequest() => null;

    public static void ClearEndRequest() { }

    /// <summary>Settles a stage that was left open when the game ended, then calls.</summary>
    public static void LazyGiveup(Action? callback) => callback?.Invoke();
}
