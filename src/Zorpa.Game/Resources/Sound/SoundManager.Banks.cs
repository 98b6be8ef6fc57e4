using System.Collections;

namespace Zorpa;

public sealed partial class SoundManager
{
    /// <summary>Always loaded.</summary>
    private static readonly string[] DefaultBanks = ["global", "in_common", "Init", "intro", "bgm_home"];

    /// <summary>A bank that was not downloaded comes from the program's own content.</summary>
    public static IEnumerator LoadBank(string bankName)
    {
        var file = $"{QuentaResources.GetDownloadSoundPath()}/{bankName}.bnk";
        if (SoundConfig.InitList.Contains(bankName) || !File.Exists(file)) Sounds.Banks.Load(bankName);
        else yield return Instance.Run(SoundBankHelper.LoadBankFromAsset(bankName, file));
        if (!State.LoadedBanks.Contains(bankName)) State.LoadedBanks.Add(bankName);
    }

    public static void UnLoadBank(string bankName)
    {
        if (DefaultBanks.Contains(bankName)) return;
        if (!SoundBankHelper.UnloadBank(bankName)) Sounds.Banks.Unload(bankName);
        State.LoadedBanks.Remove(bankName);
    }

    /// <summary>Learns which bank has which event; what was known before stays.</summary>
    /// <param name="isDownloadPass">While downloads are still to come, the banks of the first minutes are enough.</param>
    public static IEnumerator MakeSoundMap(bool isDownloadPass)
    {
        var builtIn = QuentaResources.GetInitSoundPath();
        var listings = SoundConfig.InitList.Select(bank => $"{builtIn}/{bank}{SoundBanks.Listing}");
        if (!isDownloadPass)
        {
            var downloaded = ListingsIn(QuentaResources.GetDownloadSoundPath());
            var others = ListingsIn(builtIn).ExceptBy(downloaded.Select(Path.GetFileName), Path.GetFileName);
            // The last one that names an event has it.
            listings = [.. others, .. downloaded, .. listings];
        }
        var reading = Task.WhenAll(listings.Select(Read));
        yield return Wait.For(reading);
        foreach (var (bank, lines) in reading.GetAwaiter().GetResult())
            foreach (var eventName in EventsIn(lines)) State.Map[eventName] = bank;
    }

    private static async Task<(string Bank, string[] Lines)> Read(string listing)
    {
        var bank = Path.GetFileNameWithoutExtension(listing);
        try
        {
            return (bank, await File.ReadAllLinesAsync(listing));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return (bank, []);
        }
    }

    private static string[] ListingsIn(string folder) => Directory.Exists(folder)
        ? [.. Directory.EnumerateFiles(folder).Where(file => Path.GetExtension(file) == SoundBanks.Listing)]
        : [];

    /// <summary>A table with a heading; empty fields don't count, and an empty line ends it.</summary>
    private static IEnumerable<string> EventsIn(string[] lines) =>
        from line in lines.Skip(1).TakeWhile(line => line != "")
        let fields = line.Split('\t', StringSplitOptions.RemoveEmptyEntries)
        where fields.Length > 1
        select fields[1];
}
