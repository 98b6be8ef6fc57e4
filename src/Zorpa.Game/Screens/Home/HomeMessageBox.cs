namespace Zorpa;

/// <summary>Letters and the presents in them.</summary>
[Bundleable("Home_P_MessageBox")]
[Later("the letters")]
public class HomeMessageBox : BasePopup
{
    /// <summary>A letter has come.</summary>
    public static void OnNewLetter() => LetterMark.IsLit = true;
}
