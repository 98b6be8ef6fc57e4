namespace Zorpa;

/// <summary>What the player chose and the server keeps.</summary>
public static class ServerSetting
{
    private static Values Current => Host.Current.Service<Values>();

    /// <summary>News through the messenger.</summary>
    public static bool VessaNotiEnable { get => Current.Get(); set => Current.Set(value); }

    public static bool GetFieldValue(string name) => Current.Get(name);

    public static void SetFieldValue(string name, bool value) => Current.Set(value, name);

    private sealed class Values() : NamedSwitches((nameof(VessaNotiEnable), true));
}
