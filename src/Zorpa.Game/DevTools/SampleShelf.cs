namespace Zorpa;

/// <summary>Puts up a button for every sample of every screen, to click through them all.</summary>
public sealed class SampleShelf : Shelf
{
    protected override void OnStarted()
    {
        foreach (var name in Samples.Names.Order(StringComparer.OrdinalIgnoreCase)) Add(name, Open);
    }

    private static void Open(string name)
    {
        UIManager.CloseAll();
        Samples.Open(name);
    }
}
