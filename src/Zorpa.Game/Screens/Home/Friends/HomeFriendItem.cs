/*
 * Shows one place of the ranking: FriendRow draws the friend and picks the button, and this class
 * adds score, rank and marks. A click passes the friend to HomeFriends, which sends the churro and
 * changes the row once the server has agreed.
 */
namespace Zorpa;

/// <summary>A friend with their rank.</summary>
public sealed class HomeFriendItem : LayoutElementData<Social.FriendData>
{
    [Authored] private FriendRow _friend = null!;
    [Authored] private Text _stageNo = null!;
    [Authored] private Text _rank = null!;
    [Authored] private SceneObject _markMe = null!;
    [Authored] private SceneObject _firstMark = null!;
    [Authored] private SceneObject _secondMark = null!;
    [Authored] private SceneObject _thirdMark = null!;
    [Authored] private Button _sendChurrosButton = null!;
    [Authored] private Button _doneButton = null!;

    public void OnClickSendChurros()
    {
        if (!OstrelManager.IsSocialAccounts) return;
        SoundManager.PlaySfx("ui_click_friends");
        UIManager.GetUI<HomeFriends>()?.SendChurros(Data);
    }

    public void OnClickDoneButton() => Dialogue.Show<BaseDialogue>(Dialogue.Notice("#warning_friends_done"));

    protected override void OnCreated()
    {
        base.OnCreated();
        _sendChurrosButton.Clicked += OnClickSendChurros;
        _doneButton.Clicked += OnClickDoneButton;
    }

    protected override void UpdateView()
    {
        _friend.Show(Data, Data.IsChurrosReceived);
        _stageNo.Value = $"{Data.Score}";
        _markMe.IsActive = Data.IsMe;
        _firstMark.IsActive = Data.Rank == 1;
        _secondMark.IsActive = Data.Rank == 2;
        _thirdMark.IsActive = Data.Rank == 3;
        // The first three have a mark in place of the number: rank 3 leaves the text empty, rank 4
        // writes "4".
        _rank.Value = Data.Rank > 3 ? $"{Data.Rank}" : "";
    }
}
