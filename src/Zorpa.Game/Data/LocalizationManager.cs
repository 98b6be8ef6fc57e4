namespace Zorpa;

/// <summary>Puts words in the place of the keys that scenes are written with.</summary>
public static class LocalizationManager
{
    public static void Init() => LocalizeAll();

    public static void LocalizeAll()
    {
        foreach (var text in Host.Current.Scenes.FindAll<Text>(withInactive: true))
            text.Value = Localizator.ToLocalString(text.Value);
    }
}
