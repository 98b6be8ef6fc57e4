/*
 * Asks the server for the player's ban state and calls free only when the answer is Free. The
 * other answers open a dialogue that leads to Util.Quit, and a failed request offers to run the
 * whole question again or go to the login.
 */
using PB.Auth;
using PB.Enum;

namespace Zorpa;

/// <summary>Nobody who is banned gets any further than this question.</summary>
public static class BanCheck
{
    public static void Run(Action free) => Server.Request<PBUserBanResponse>(ServerAPI.BAN, reply =>
    {
        switch (reply.BanType)
        {
            case PBBanType.Free:
                free();
                break;
            case PBBanType.Specify:
                // Without an OK button the way out is the cancel callback, which quits.
                Dialogue.Show<WarningDialogue>(Dialogue.Table(
                    DialogueHash.DIALOGUE_TABLE_KEY_DESCRIPTION, "#notice_ban_temporary",
                    DialogueHash.DIALOGUE_TABLE_KEY_BOTTOM_TEXT, reply.PeriodMessage,
                    DialogueHash.DIALOGUE_TABLE_KEY_ACTIVE_OK_BUTTON, false,
                    DialogueHash.DIALOGUE_TABLE_KEY_USE_CAUTION, true), cancelCallback: Util.Quit);
                AppDirector.Player?.WarningMessage = "";
                break;
            default:
                // Any type other than Free and Specify lands here, so an unknown value also keeps
                // the player out.
                Dialogue.Show<BaseDialogue>(Dialogue.Table(
                    DialogueHash.DIALOGUE_TABLE_KEY_DESCRIPTION, "#notice_ban_permanent",
                    DialogueHash.DIALOGUE_TABLE_KEY_ACTIVE_X_BUTTON, false,
                    DialogueHash.DIALOGUE_TABLE_KEY_USE_CAUTION, true), Util.Quit, Util.Quit);
                break;
        }
    }, _ => Dialogue.ShowAboveCovers<ImagePopup>(Dialogue.TryAgain(PBExtension.UnknownError), () => Run(free), AppDirector.GotoLogin));
}
