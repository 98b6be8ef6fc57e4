/*
 * Shows the one window that _dialogWindowId names, in place of the log and the page. The
 * platform's two questions arrive through AskForReset and AskForMigration, which store the
 * callback and open a window; a tapped button then closes it and hands the answer back through
 * that callback. The three forms use rows instead and end with IsFilledIn.
 */
using Zorpa.Sdk;

namespace Zorpa;

// What has to be answered or filled in before anything else goes on.
public sealed partial class OstrelSDKSample
{
    /// <summary>
    /// Holds the waiting callback between AskForReset and Answer. It is not cleared afterwards, so
    /// it means something just while its window is open.
    /// </summary>
    private AuthManager.AuthResetGuestUserHandlerCallbackDelegate? _resetGuestUserHandlerCallback;
    private AuthManager.AuthUserDataMigrationHandlerCallbackDelegate? _userDataMigrationHandlerCallback;

    private void DrawWindow()
    {
        // Forms have room from here down to their buttons at 430: seven rows of 50 fit, as the
        // eighth would reach from 400 to 440.
        BeginRows(Narrow, top: 50);
        switch (_dialogWindowId)
        {
            case DialogWindowId.GuestResetConfirmWindowId: DrawWindow("Auth - Reset Guest User", 250, DrawGuestReset); break;
            case DialogWindowId.UserDataMigrationWindowId: DrawWindow("Auth - User Data Migration", 250, DrawMigration); break;
            case DialogWindowId.GetNoticeWindowId: DrawWindow("Notice - Get Notice", 500, DrawGetNotice); break;
            case DialogWindowId.ShowBoardWindowId: DrawWindow("Notice - Show Board", 500, DrawShowBoard); break;
            case DialogWindowId.DoPurchaseWindowId: DrawWindow("Billing - Do InApp Purchase", 500, DrawDoPurchase); break;
        }
    }

    /// <summary>
    /// Centres the window: on a screen 1280 wide its left edge is at (1280 - 420) / 2 = 430. What
    /// is drawn inside counts from the window's own corner.
    /// </summary>
    private void DrawWindow(string title, int height, Action draw) =>
        Window(new PixelRect(((int)Size.X - 420) / 2, ((int)Size.Y - height) / 2, 420, height), title, draw);

    /// <summary>The end of a form; both buttons close it.</summary>
    /// <returns>Whether it is to be sent.</returns>
    private bool IsFilledIn()
    {
        var isSent = Button(new PixelRect(10, 430, 190, 50), "OK");
        // The single bar makes sure that Cancel is drawn even in the pass in which OK was tapped;
        // a double one would skip it.
        if (isSent | Button(new PixelRect(220, 430, 190, 50), "Cancel")) _dialogWindowId = DialogWindowId.None;
        return isSent;
    }

    /// <summary>
    /// Returns at once; the platform gets its answer in a later drawing pass, when a button is
    /// tapped.
    /// </summary>
    private void AskForReset(AuthManager.AuthResetGuestUserHandlerCallbackDelegate answer) =>
        (_resetGuestUserHandlerCallback, _dialogWindowId) = (answer, DialogWindowId.GuestResetConfirmWindowId);

    private void DrawGuestReset()
    {
        // Asks whether to go on with the play data that was left behind, or to start afresh, which
        // erases it.
        Label(new PixelRect(10, 50, 400, 100),
            "前のプレイデータが残っています、その続きでプレイしますか？それとも最初からプレイしますか？（前のプレイデータが消えます）");
        if (Button(new PixelRect(10, 160, 200, 60), "Create New Guest User")) Answer("create a new guest user", shouldReset: true);
        if (Button(new PixelRect(220, 160, 110, 60), "Cancel")) Answer("don't create a new guest user", shouldReset: false);
    }

    private void Answer(string words, bool shouldReset)
    {
        LogDebug($"Guest User Reset Confirm Result: {words}");
        // Closed before the callback runs: if that asks the next question at once, closing
        // afterwards would shut the new window.
        _dialogWindowId = DialogWindowId.None;
        _resetGuestUserHandlerCallback!(shouldReset);
    }

    private void AskForMigration(string existingUserKey, AuthManager.AuthUserDataMigrationHandlerCallbackDelegate answer)
    {
        LogDebug($"existing user: {existingUserKey}");
        (_userDataMigrationHandlerCallback, _dialogWindowId) = (answer, DialogWindowId.UserDataMigrationWindowId);
    }

    private void DrawMigration()
    {
        // Says that the account already has play data, and asks whether to give up the current
        // data or the account's.
        Label(new PixelRect(10, 50, 400, 100),
            "ログインしようとするアカウントはすでにプレイデータが存在します。\n現在のプレイデータを放棄してそのアカウントでログインするか、"
            + "それともアカウントのデータを放棄し、現在のプレイデータをアカウントのほうに引ておい継ぎするか選択してください。");
        if (Button(new PixelRect(10, 160, 130, 60), "Load data"))
            Answer("Load previous user data", AuthUserDataMigrationOption.AuthLoadExistingUserData);
        if (Button(new PixelRect(150, 160, 130, 60), "Migrate current data"))
            Answer("Migrate current user data", AuthUserDataMigrationOption.AuthMigrateCurrentUserData);
        if (Button(new PixelRect(290, 160, 130, 60), "Cancel Authorization"))
            Answer("user canceled current authorization", AuthUserDataMigrationOption.AuthMigrationUserCancel);
    }

    /// <summary>
    /// The same order as for the guest reset: log, close, then answer.
    /// </summary>
    private void Answer(string words, AuthUserDataMigrationOption option)
    {
        LogDebug($"User data migration: {words}");
        _dialogWindowId = DialogWindowId.None;
        _userDataMigrationHandlerCallback!(option);
    }
}
