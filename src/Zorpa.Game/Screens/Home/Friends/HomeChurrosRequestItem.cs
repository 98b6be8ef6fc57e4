/*
 * Shows a friend through FriendRow, which picks the button by whether the friend was asked. One
 * button hands the friend to HomeChurrosRequest, which sends the request and marks the row itself;
 * the other only tells that it was done.
 */
namespace Zorpa;

/// <summary>A friend who can be asked for a churro.</summary>
public sealed class HomeChurrosRequestItem : ScrollListItem<Social.FriendData>
{
    [Authored] private FriendRow _friend = null!;
    [Authored] private Button _requestChurrosButton = null!;
    [Authored] private Button _doneButton = null!;

    public void OnClickRequestChurros()
    {
        SoundManager.PlaySfx("ui_click_friends");
        if (OstrelManager.IsSocialAccounts) UIManager.GetUI<HomeChurrosRequest>()?.RequestChurros(Data);
    }

    public void OnClickDoneButton() => Dialogue.Show<BaseDialogue>(Dialogue.Notice("#warning_churros_ask_done"));

    public override void UpdateItem() => _friend.Show(Data, Data.IsChurrosRequestReceived);

    protected override void OnCreated()
    {
        base.OnCreated();
        _requestChurrosButton.Clicked += OnClickRequestChurros;
        _doneButton.Clicked += OnClickDoneButton;
    }
}
