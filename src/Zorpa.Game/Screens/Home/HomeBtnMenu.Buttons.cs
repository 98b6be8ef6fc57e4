/*
 * Connects the menu's buttons with the screens they open. InitButtons wraps the seven main
 * handlers in HomeButtons.TryPress, so a press counts only when the town listens. Friends, events
 * and characters then open through HomeButtons.OpenWithNews, after the server check has succeeded;
 * letters and the album open directly. Decorating and the gacha have longer ways of their own, in
 * OpenDecoMenu and OpenGacha.
 */
using System.Collections;

namespace Zorpa;

// Where the buttons lead.
public sealed partial class HomeBtnMenu
{
    [Authored] private Button _letter = null!;
    [Authored] private Button _friends = null!;
    [Authored] private Button _album = null!;
    [Authored] private Button _deco = null!;
    [Authored] private Button _gacha = null!;
    [Authored] private Button _event = null!;
    [Authored] private Button _character = null!;

    public void OnClickLetter()
    {
        SoundManager.PlaySfx("ui_click_mailbox");
        // The letter box gives touch back when it has its letters.
        UIManager.DisableTouchCanvasGroup();
        UIManager.ShowUI<HomeMessageBox>();
    }

    /// <summary>Guests have no friends yet, but may link their account.</summary>
    public void OnClickFriends()
    {
        SoundManager.PlaySfx("ui_click_friends");
        // Only the friend list waits for the server check; the offer to link an account comes at
        // once.
        if (OstrelManager.IsSocialAccounts) HomeButtons.OpenWithNews(() => UIManager.ShowUI<HomeFriends>());
        else MigrationDialogue.Offer();
        HomeMessageBox.Refresh();
    }

    public void OnClickAlbum()
    {
        SoundManager.PlaySfx("ui_click_album");
        UIManager.ShowUI<HomePhotoAlbumPopup>();
        HomeMessageBox.Refresh();
    }

    public void OnClickDeco()
    {
        SoundManager.PlaySfx("ui_click_deco");
        OpenDecoMenu();
    }

    public void OnClickGacha()
    {
        Util.Run(OpenGacha());
        HomeMessageBox.Refresh();
    }

    /// <summary>What is new there counts as seen, whatever comes of it.</summary>
    public void OnClickEvent()
    {
        SoundManager.PlayButtonGlobalDefault();
        HomeButtons.OpenWithNews(() => UIManager.ShowUI<HomeEventList>()?.ShowEventList());
        HomeMessageBox.Refresh();
    }

    public void OnClickCharacter()
    {
        SoundManager.PlaySfx("ui_click_character");
        HomeButtons.OpenWithNews(() => UIManager.ShowUI<HomeCharacterList>());
        HomeMessageBox.Refresh();
    }

    public void OnClickGoBackCurrentZoneButton()
    {
        Home.Town?.FocusToLastOpenedZone();
        // The button has done its work once the town is back there, so it hides itself.
        HideGoBackCurrentZoneActor();
    }

    private void InitButtons()
    {
        Lead(_letter, OnClickLetter);
        Lead(_friends, OnClickFriends);
        Lead(_album, OnClickAlbum);
        Lead(_deco, OnClickDeco);
        Lead(_gacha, OnClickGacha);
        Lead(_event, OnClickEvent);
        Lead(_character, OnClickCharacter);
        // Connected without Lead: this button neither asks TryPress nor uses up the press for the
        // others.
        _goBackCurrentHomeActorUI.Clicked += OnClickGoBackCurrentZoneButton;

        // TryPress is asked at each click, not when the buttons are connected. The check lives
        // only in this wrapper, so code that calls an OnClick method directly goes past it.
        static void Lead(Button button, Action click) => button.Clicked += () =>
        {
            if (HomeButtons.TryPress()) click();
        };
    }

    /// <summary>It begins with the first kind of place that is open.</summary>
    private static void OpenDecoMenu()
    {
        // Asked before anything is closed, so a refusal leaves the open screens as they are.
        if (!UIManager.CanShow<HomeDecoEdit>()) return;
        // Must come before CloseAll, while there are still open screens to remember.
        UIManager.PushState();
        UIManager.CloseAll();
        var editor = UIManager.ShowUI<HomeDecoEdit>()!;
        // Of the spots whose stage the player has reached, the one whose type has the lowest Order
        // wins. With MaxStageNo 20, a spot of stage 18 and Order 1 beats one of stage 5 and Order
        // 2, while one of stage 30 isn't considered. If none is open, first is null and the editor
        // gets no type.
        var first = MasterData.GetAllSpots()
            .Where(spot => spot.Stage_No <= AppDirector.Player!.MaxStageNo)
            .MinBy(spot => MasterData.GetSpotType(spot.SpotType)!.Order);
        if (first is not null) editor.SetSpotType(first.SpotType, "", "");
    }

    /// <summary>The town waits, because the saucer takes all of the player's attention.</summary>
    private static IEnumerator OpenGacha()
    {
        // Cover and gates are held across the wait for the server, and let go when the routine
        // ends, on failure as well.
        using var cover = LoadingManager.HoldServerConnectEffect();
        using var shut = TownGates.Current.Shut();
        SoundManager.PlaySfx("ui_click_gacha");
        var news = new Question(EventManager.Check);
        yield return news.Answer;
        if (!news.IsAgreed) HomeButtons.TellFailure();
        else if (EventManager.ExistGachaEvent) UIManager.ShowUI<HomeGacha>();
    }
}
