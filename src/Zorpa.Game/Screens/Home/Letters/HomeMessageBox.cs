/*
 * Keeps the letters that the box shows and the mark that tells of new ones. OnShow drops the old
 * rows and asks the server; ShowLetters turns the reply into _letters, which the scroll view, the
 * empty notice and the accept-all button are then set from. Receiving letters changes the same
 * list. The mark is switched by static methods, so it works without an open box.
 */
using PB.Common;
using PB.Letter;

namespace Zorpa;

/// <summary>Letters and the presents in them.</summary>
[Bundleable("Home_P_MessageBox")]
public sealed partial class HomeMessageBox : BasePopup
{
    [Authored] private ScrollListLayoutGroup _scrollComponent = null!;
    [Authored] private SceneObject _noLetterNotice = null!;
    [Authored] private Button _acceptAllButton = null!;

    private List<HomeMessageBoxItemData> _letters = [];

    /// <summary>Asks whether letters have come. Nobody waits for the answer.</summary>
    public static void Refresh() => Server.RequestQuietly<PBSuccessResponse>(ServerAPI.LETTERBOX_RECEIVE_NEW, reply =>
    {
        if (reply.Success) OnNewLetter();
        else OffNewLetter();
    });

    /// <summary>A letter has come.</summary>
    public static void OnNewLetter() => LetterMark.IsLit = true;

    public static void OffNewLetter() => LetterMark.IsLit = false;

    public void RequestLetterList()
    {
        // Hidden while the list is on its way, so that it can't be pressed for letters about to be
        // replaced. After a failure the old letters stay, and they decide whether it comes back.
        _acceptAllButton.Object.IsActive = false;
        Server.Request<PBLetterBoxResponse>(ServerAPI.LETTERBOX_LIST, ShowLetters, _ =>
        {
            UIManager.EnableTouchCanvasGroup();
            CheckAllAcceptButton();
        });
        // Before anybody has signed in, there may be no answer at all.
        if (!Server.IsUnderWay(ServerAPI.LETTERBOX_LIST)) UIManager.EnableTouchCanvasGroup();
    }

    protected override void OnInit() => _acceptAllButton.Clicked += OnClickReceiveAll;

    protected override void OnShow()
    {
        _letters = [];
        _noLetterNotice.IsActive = false;
        _scrollComponent.ResetLayoutGroup();
        OffNewLetter();
        RequestLetterList();
    }

    private void ShowLetters(PBLetterBoxResponse reply)
    {
        // Stands before the check below, so that touches are let through even when the box was
        // closed before the answer came.
        UIManager.EnableTouchCanvasGroup();
        if (!IsActive) return;
        _letters = [.. reply.Shown().Select(letter => new HomeMessageBoxItemData(letter))];
        _noLetterNotice.IsActive = _letters is [];
        _scrollComponent.InitScrollView(_letters);
        CheckAllAcceptButton();
    }

    /// <summary>Only for what is counted; all else wants to be looked at.</summary>
    private void CheckAllAcceptButton() =>
        _acceptAllButton.Object.IsActive = _letters.Exists(data => !data.IsReceived && data.Letter.ComesWithAll(IsGoods));

    /// <summary>
    /// An item that master data doesn't know gives null, which matches none of these types.
    /// </summary>
    private static bool IsGoods(string itemId) => MasterData.GetItem(itemId)?.Type
        is ItemType.COIN or ItemType.RUBY or ItemType.CHURROS or ItemType.STAR or ItemType.HEART;
}
