namespace Zorpa;

/// <summary>Letters and the presents in them.</summary>
[Bundleable("Home_P_MessageBox")]
[Later("the letters")]
public class HomeMessageBox : BasePopup
{
    /// <summary>Asks whether letters have come.</summary>
    public static void Refresh() { }

    /// <summary>A letter has come.</summary>
    public static void OnNewLetter() => LetterMark.IsLit = true;
}
