using System.Collections;

namespace Zorpa;

/// <summary>Loads and unloads downloaded sound banks.</summary>
public static class SoundBankHelper
{
    private static Dictionary<string, BankState> States => Host.Current.Service<Dictionary<string, BankState>>();
    private static SoundBanks Banks => Host.Current.Sounds.Banks;

    public enum BankState
    {
        None,

        /// <summary>The file was read, but its events can't be heard.</summary>
        Downloaded,
        Loading,
        Loaded,
    }

    /// <summary>Over when the bank is loaded or can't be.</summary>
    public static IEnumerator LoadBankFromAsset(string bankName, string path)
    {
        if (StateOf(bankName) is not (BankState.Loading or BankState.Loaded) && Read(path) is { } file)
        {
            States[bankName] = BankState.Loading;
            if (!Banks.Load(bankName, file, isLoaded => OnBankLoaded(bankName, isLoaded))) States[bankName] = BankState.Downloaded;
        }
        while (StateOf(bankName) == BankState.Loading) yield return null;
    }

    /// <summary>False when the bank didn't come from a file. One that is just loading stays.</summary>
    public static bool UnloadBank(string bankName)
    {
        var state = StateOf(bankName);
        if (state == BankState.Loaded && Banks.Unload(bankName)) States[bankName] = BankState.Downloaded;
        return state is BankState.Loading or BankState.Loaded;
    }

    public static void UnloadAllBank()
    {
        foreach (var bankName in States.Keys.ToArray()) UnloadBank(bankName);
        States.Clear();
    }

    private static BankState StateOf(string bankName) => States.GetValueOrDefault(bankName);

    private static void OnBankLoaded(string bankName, bool isLoaded) =>
        States[bankName] = isLoaded ? BankState.Loaded : BankState.Downloaded;

    /// <summary>Whole, so that a download may replace the file while its sounds play.</summary>
    private static MemoryStream? Read(string path)
    {
        if (!File.Exists(path)) return null;
        try
        {
            return new MemoryStream(File.ReadAllBytes(path));
        }
        catch (Exception error)
        {
            Host.Current.Log.Error(null, $"[SoundManager]{error}");
            return null;
        }
    }
}
