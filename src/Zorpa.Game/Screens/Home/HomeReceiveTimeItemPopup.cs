namespace Zorpa;

/// <summary>Asks before the player takes an item that works for a time.</summary>
[Bundleable("Home_P_TimeItem")]
public sealed partial class HomeReceiveTimeItemPopup : BaseUI
{
    /// <summary>Of the background, with a description of <see cref="DEFAULT_TEXT_SIZE"/>.</summary>
    private const float DEFAULT_HEIGHT = 310;

    private const float DEFAULT_TEXT_SIZE = 58.5f;

    [Authored] private Image _timeItemImage = null!;
    [Authored] private Text _descText = null!;
    [Authored] private Area _bg = null!;

    private Action? _receiveAction;

    public void SetTimeItemId(string itemId, int count, Action? receiveAction)
    {
        _receiveAction = receiveAction;
        _timeItemImage.Sprite = QuentaResources.Thumbnail(itemId, count);
    }

    /// <summary>In the player's language already. The background grows with it.</summary>
    public void SetDesc(string text)
    {
        _descText.Value = text;
        var height = _descText.PreferredHeight - DEFAULT_TEXT_SIZE + DEFAULT_HEIGHT;
        _bg.Resize(_bg.Size with { Y = Math.Max(DEFAULT_HEIGHT, height) });
    }

    /// <summary>Closes first: with what comes next, the same popup may open again.</summary>
    public override void OnClickOk()
    {
        base.OnClickOk();
        UIManager.Close(this);
        _receiveAction?.Invoke();
    }
}
