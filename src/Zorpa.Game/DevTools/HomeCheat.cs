/*
 * Compares the typed text with three command words once OK is clicked. A known one closes the
 * window, and the key command then opens the top bar as well.
 */
namespace Zorpa;

/// <summary>Takes a developer's command. None of them changes the player.</summary>
[Bundleable("home_cheat")]
public sealed class HomeCheat : BaseUI
{
    public const string GET_ALL_CHARACTER_COMMAND = "ALL";
    public const string RESET_DATA_COMMAND = "RESET";
    public const string GET_KEY_COMMAND = "KEY";

    [Authored] private InputField _cheatInp = null!;

    /// <summary>What it doesn't know stays there to be mended.</summary>
    public override void OnClickOk()
    {
        base.OnClickOk();
        // Upper case makes "all" and "ALL" the same command. Spaces around a word are not trimmed,
        // so they make it unknown.
        switch (_cheatInp.Value.ToUpperInvariant())
        {
            case GET_ALL_CHARACTER_COMMAND: CheatGetAllCharacter(); break;
            case RESET_DATA_COMMAND: CheatResetPlayerData(); break;
            case GET_KEY_COMMAND: CheatGetKey(); break;
        }
    }

    public void CheatGetAllCharacter() => OnClickClose();

    public void CheatResetPlayerData() => OnClickClose();

    public void CheatGetKey()
    {
        OnClickClose();
        UIManager.ShowUI<HomeTopBar>();
    }

    /// <summary>
    /// Starts empty whenever it is shown.
    /// </summary>
    protected override void OnShow() => _cheatInp.Value = "";
}
