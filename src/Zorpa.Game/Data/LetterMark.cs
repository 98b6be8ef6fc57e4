namespace Zorpa;

/// <summary>Whether letters wait that nobody has seen. It outlives the program; whoever shows it listens.</summary>
public static class LetterMark
{
    private const string Key = "HOME_NEW_MESSAGE";

    /// <summary>Told again with every letter that comes.</summary>
    public static event Action? Told
    {
        add => Current.Told += value;
        remove => Current.Told -= value;
    }

    public static bool IsLit
    {
        get => Host.Current.Preferences.Number(Key) == 1;
        set
        {
            Host.Current.Preferences.Set(Key, value ? 1 : 0);
            Current.Told?.Invoke();
        }
    }

    private static Listeners Current => Host.Current.Service<Listeners>();

    private sealed class Listeners
    {
        public Action? Told { get; set; }
    }
}
