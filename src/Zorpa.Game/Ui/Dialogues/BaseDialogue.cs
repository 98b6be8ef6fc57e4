using System.Numerics;

namespace Zorpa;

/// <summary>A plain message with a button to agree and one to close. <see cref="Dialogue"/> shows it.</summary>
public partial class BaseDialogue : Component
{
    [Authored] private Text? _description;
    [Authored] private Text? _okButtonText;
    [Authored] private Button? _xButton;
    [Authored] protected Button? _okButton;
    [Authored] private SceneObject? _cautionObject;

    /// <summary>What grows with the texts.</summary>
    [Authored] private List<Area> _layoutGroups = [];

    private Action? _okCallback;
    private Action? _cancelCallback;
    private bool _dontCloseOkButton;

    /// <summary>Each time it is shown, once it lies in its place.</summary>
    public virtual void Init(DialogueHash table, Action? okCallback, Action? cancelCallback)
    {
        if (Object.Area is { } area) (area.SizeDelta, area.AnchoredPosition) = (Vector2.Zero, Vector2.Zero);
        ApplyLocalization();
        ShowText(_description, table, DialogueHash.DIALOGUE_TABLE_KEY_DESCRIPTION);
        _xButton?.Object.IsActive = IsWanted(table, DialogueHash.DIALOGUE_TABLE_KEY_ACTIVE_X_BUTTON);
        _okButton?.Object.IsActive = IsWanted(table, DialogueHash.DIALOGUE_TABLE_KEY_ACTIVE_OK_BUTTON);
        _okButtonText?.Value = table.GetValue<string>(DialogueHash.DIALOGUE_TABLE_KEY_OK_BUTTON_TEXT)
            ?? Localizator.ToLocalString("#ui_common_btn_ok");
        _cautionObject?.IsActive = table.GetValue<bool>(DialogueHash.DIALOGUE_TABLE_KEY_USE_CAUTION);
        _dontCloseOkButton = table.GetValue<bool>(DialogueHash.DIALOGUE_TABLE_KEY_DONT_CLOSE_OK_BUTTON);
        (_okCallback, _cancelCallback) = (okCallback, cancelCallback);
        foreach (var group in _layoutGroups) group.Rebuild();
    }

    public void OnClickOk()
    {
        SoundManager.PlayButtonGlobalDefault();
        if (!_dontCloseOkButton) Dialogue.Close(this);
        _okCallback?.Invoke();
    }

    /// <summary>The close button, and the back key.</summary>
    public virtual void OnClickCancel()
    {
        SoundManager.PlayButtonCancelDefault();
        Dialogue.Close(this);
        _cancelCallback?.Invoke();
    }

    /// <summary>For a message that changes while it is read.</summary>
    public void UpdateDesc(string key) => _description?.Value = Localizator.ToLocalString(key);

    /// <summary>False once it was answered or another message took its place.</summary>
    internal bool IsAsking(Action okCallback) => Object.IsActive && _okCallback == okCallback;

    protected override void OnCreated()
    {
        _okButton?.Clicked += OnClickOk;
        _xButton?.Clicked += OnClickCancel;
    }

    /// <summary>Without words there is nothing to see, and no room is left for it.</summary>
    protected static void ShowText(Text? text, DialogueHash table, string key)
    {
        var words = Localizator.ToLocalString(table.GetValue<string>(key)) ?? "";
        text?.Value = words;
        text?.Object.IsActive = words != "";
    }

    /// <summary>What nobody mentions is shown.</summary>
    protected static bool IsWanted(DialogueHash table, string key) => !table.HasKey(key) || table.GetValue<bool>(key);

    private void ApplyLocalization()
    {
        foreach (var text in Object.FindAll<Text>(withInactive: true)) text.Value = Localizator.ToLocalString(text.Value);
    }
}
