/*
 * Takes presents out of letters, one by one from the button of a row or together from the
 * accept-all button, and gives them to the player once the server has answered. OnClickLetter
 * picks the way by expiry, item type and letter type; OnReceived then marks the row, hands over
 * the goods and may offer to send churros back. OnReceivedAll takes the received letters out of
 * _letters, adds their goods and asks for a new list. When an answer doesn't fit the list,
 * TellLoss says so and loads it again.
 */
using PB.Enum;
using PB.Letter;
using PB.Stage;
using Zorpa.Sdk;
using static Zorpa.DialogueHash;

namespace Zorpa;

// How presents get out of their letters.
public sealed partial class HomeMessageBox
{
    private const long FriendsLimit = 2202;

    public void OnClickReceiveAll()
    {
        SoundManager.PlayButtonGlobalDefault();
        if (_letters is not []) Dialogue.Show<BaseDialogue>(
            Dialogue.Table(DIALOGUE_TABLE_KEY_DESCRIPTION, "#warning_letterbox_accept_all", DIALOGUE_TABLE_KEY_OK_BUTTON_TEXT, "OK"),
            () => Server.Request<PBLetterReceiveAllResponse>(ServerAPI.LETTERBOX_RECEIVE_ALL, OnReceivedAll));
    }

    /// <summary>The button of a row: what is in the letter decides what happens.</summary>
    internal void OnClickLetter(HomeMessageBoxItemData data)
    {
        SoundManager.PlayButtonGlobalDefault();
        var letter = data.Letter;
        // The order counts. Expiry comes before all else, and an item that master data doesn't
        // know ends the click silently. Stamps and gacha tickets are caught before the letter type
        // is asked, so a ticket in a Present letter still gets its dialogue first. What is left,
        // such as coins in a MissionReward letter, goes through RewardChecker, which gets the
        // receiving as a callback.
        if (data.HasExpired) TellLoss("#warning_letterbox_accept_fail");
        else if (MasterData.GetItem(letter.ItemId) is not { } item) return;
        else if (item.Type == ItemType.STAMP) OpenStamp(item.Id);
        else if (item.Type == ItemType.GACHATICKET)
            Dialogue.Show<BaseDialogue>(Dialogue.Message("#ui_letterbox_sender_gacha1"), () => Receive(data));
        else if (letter.LetterType is PBLetterType.Present or PBLetterType.Request) Receive(data);
        else RewardChecker.CheckTimeItemRewardOnReceive(letter.ItemId, letter.ItemCount, () => Receive(data));
    }

    private void Receive(HomeMessageBoxItemData asked) => Server.Request<PBLetterReceiveResponse>(
        ServerAPI.LETTERBOX_RECEIVE + asked.Letter.LetterNo, reply => OnReceived(asked, reply));

    /// <summary>The list may have moved on or been loaded again meanwhile, so its row is found by the letter's number.</summary>
    private void OnReceived(HomeMessageBoxItemData asked, PBLetterReceiveResponse reply)
    {
        var letter = asked.Letter;
        if (reply.LetterNo != letter.LetterNo)
        {
            TellLoss("#warning_letterbox_accept_fail");
            return;
        }
        var row = _letters.FindIndex(data => data.Letter.LetterNo == letter.LetterNo);
        // FindIndex gives -1 when the letter has left the list. Then no row is marked, but the
        // goods are still handed over below, because the server has already given them.
        if (row >= 0) _letters[row].IsReceived = true;
        var view = _scrollComponent.GetElement(row) as HomeMessageBoxItem;
        view?.Renew();
        CheckAllAcceptButton();

        // A character from a ticket ends the work here: the box closes and the gacha takes over,
        // so no items are added and no answer is offered.
        if (reply.GachaCharId != "")
        {
            UIManager.CloseUI<HomeMessageBox>();
            EventManager.OnGachaFromMessageBox(reply.GachaCharId);
            CharacterManager.BeginMission(reply.CharTutorialMission);
            return;
        }
        // A request brings the player nothing. It just tells that churros went to the sender,
        // while other letters hand over their items in Take.
        if (letter.LetterType == PBLetterType.Request)
            UIManager.ShowUI<HomeUIMessage>()?.SetText(Localizator.ToLocalString("#warning_letterbox_churros_sent", asked.Sender));
        else Take(letter, view);
        if (reply.SenderId != "") OfferAnswer(reply.SenderId, asked.Sender);
    }

    /// <summary>It flies out of its row, if that is still to be seen.</summary>
    private static void Take(PBUserLetterBox letter, HomeMessageBoxItem? view)
    {
        // The items are added before the bar is looked for, so a missing bar or row costs the
        // flight and not the goods.
        AppDirector.Player?.AddItems(letter.ItemId, letter.ItemCount);
        if (UIManager.GetUI<HomeTopBar>() is not { } topBar) return;
        if (!view.Exists())
        {
            topBar.UpdateData();
            return;
        }
        // Goods without a counter, such as stars, have no case here and don't fly.
        switch (MasterData.GetItem(letter.ItemId)?.Type)
        {
            case ItemType.CHURROS: topBar.PlayAddChurros(view.RewardPivot); break;
            case ItemType.COIN: topBar.PlayAddCoin(view.RewardPivot); break;
            case ItemType.RUBY: topBar.PlayAddRuby(view.RewardPivot); break;
        }
    }

    private static void OfferAnswer(string friendId, string name) => Dialogue.Show<BaseDialogue>(
        Dialogue.Table(
            DIALOGUE_TABLE_KEY_DESCRIPTION, Localizator.ToLocalString("#ui_letterbox_send_desc", name),
            DIALOGUE_TABLE_KEY_OK_BUTTON_TEXT, Localizator.ToLocalString("#ui_letterbox_btn_send")),
        () => Server.Request<PBChurrosActionResponse>(
            ServerAPI.SEND_CHURROS,
            reply =>
            {
                // The server's count replaces the player's own, and an open friends screen shows
                // the daily limit less that count.
                AppDirector.Player?.Social.Churros_Send_Used = reply.Used;
                UIManager.GetUI<HomeFriends>()?.SetSendChurrosCount(Config.CHURROS_SEND_DAILY_LIMIT - reply.Used);
            },
            code => Dialogue.Show<BaseDialogue>(Dialogue.Notice(code == FriendsLimit ? "#warning_friends_limit" : "#warning_friends_fail")),
            $"friendUid={friendId}"));

    private void OnReceivedAll(PBLetterReceiveAllResponse reply)
    {
        if (reply.LetterNo is [])
        {
            TellLoss("#warning_letterbox_accept_fail2");
            return;
        }
        // The reply is matched against the letters in the list, so this has to come before they
        // are removed from it.
        var received = reply.Received(_letters.Select(data => data.Letter), id => MasterData.GetItem(id) is not null);
        _letters.RemoveAll(data => received.Contains(data.Letter));
        // Requests leave the list with the others but bring no goods, so they are kept out of both
        // the adding and the sums.
        var presents = received.FindAll(letter => letter.LetterType != PBLetterType.Request);
        foreach (var letter in presents) AppDirector.Player?.AddItems(letter.ItemId, letter.ItemCount);
        // Should the new list not come, this is still what is left.
        _scrollComponent.InitScrollView(_letters);
        RequestLetterList();
        TellSums(presents);
    }

    /// <summary>Only what has a counter is told; from there it flies.</summary>
    private static void TellSums(List<PBUserLetterBox> presents)
    {
        var (churros, coins, rubies) = (Sum(ItemType.CHURROS), Sum(ItemType.COIN), Sum(ItemType.RUBY));
        // With stars alone, for example, the three sums are zero and no message opens, though the
        // stars have been added.
        if (churros.Count + coins.Count + rubies.Count == 0) return;
        UIManager.ShowUI<HomeUIMessage>()?.SetReward(new HomeUIMessage.RewardMessageInfo
        {
            ChurrosItemData = churros.Item,
            ChurrosCount = churros.Count,
            CoinItemData = coins.Item,
            CoinCount = coins.Count,
            RubyItemData = rubies.Item,
            RubyCount = rubies.Count,
        });

        (ItemData? Item, int Count) Sum(ItemType type)
        {
            // Letters of one type become one row: coins of 500 and 300 give 800, with the item of
            // the last letter standing for both.
            var letters = presents.FindAll(letter => MasterData.GetItem(letter.ItemId)?.Type == type);
            return (MasterData.GetItem(letters.LastOrDefault()?.ItemId ?? ""), letters.Sum(letter => letter.ItemCount));
        }
    }

    /// <summary>The list is older than the letter box.</summary>
    private void TellLoss(string message)
    {
        Dialogue.Show<BaseDialogue>(Dialogue.Notice(message));
        RequestLetterList();
    }

    /// <summary>Stickers lie in the messenger, and only its own players get there.</summary>
    private static void OpenStamp(string itemId)
    {
        // No branch calls Receive, so the letter stays unreceived in the list. A guest is offered
        // an account after the dialogue, and other players go straight to the sticker's link if
        // the item has one.
        switch (OstrelManager.SocialType)
        {
            case AuthProvider.AuthProviderFACEBOOK:
                Dialogue.Show<BaseDialogue>(Dialogue.Message("#warning_stamp_reward"));
                break;
            case AuthProvider.AuthProviderGuest:
                Dialogue.Show<BaseDialogue>(Dialogue.Message("#warning_stamp_reward_vessalogin"), () => MigrationDialogue.Offer(isForMessenger: true));
                break;
            default:
                if (MasterData.GetItemLink(itemId) is { } link) StampService.Open(link.URL);
                break;
        }
    }
}
