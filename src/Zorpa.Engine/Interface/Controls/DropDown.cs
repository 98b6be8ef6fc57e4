namespace Zorpa.Engine;

/// <summary>One of several, of which only the picked one is seen until a tap opens the list of them.</summary>
public sealed class DropDown : Component, IFocused
{
    /// <summary>Has the options as toggles with a button each. Seen while it is open.</summary>
    [Authored] public Choice List { get; set; } = null!;

    /// <summary>Says what the picked option says.</summary>
    [Authored] public Text Words { get; set; } = null!;

    /// <summary>What options are made of that come while the game runs.</summary>
    [Authored] public ObjectTemplate? Option { get; set; }

    /// <summary>Where those go, when not right into the list.</summary>
    [Authored] public SceneObject? Options { get; set; }

    /// <summary>Which option is picked, from 0; -1 for none. One that there isn't can't be picked.</summary>
    public int Value
    {
        get => List.Options.FindIndex(option => option.IsOn);
        set
        {
            if (List.Options.ElementAtOrDefault(value) is { } option) List.Pick(option);
        }
    }

    /// <summary>Has these from now on, and the first one is picked.</summary>
    public void Offer(IEnumerable<string> names)
    {
        foreach (var old in List.Options) old.Object.DestroyNow();
        foreach (var name in names)
        {
            var option = Option!.Instantiate(Options ?? List.Object);
            option.Find<Text>(withInactive: true)!.Value = name;
            option.Need<Button>().Clicked += Close;
        }
        Value = 0;
        Show();
    }

    public bool IsOpen => Host.Touches.Focus == this;

    public void Open()
    {
        if (!IsRunning) return;
        Host.Touches.Focus = this;
        List.Object.IsActive = true;
    }

    public void Close()
    {
        if (IsOpen) Host.Touches.Focus = null;
    }

    void IFocused.OnFocusLost() => List.Object.IsActive = false;

    protected override void OnCreated()
    {
        Object.Need<Button>().Clicked += () =>
        {
            if (IsOpen) Close();
            else Open();
        };
        foreach (var option in List.Options) option.Object.Need<Button>().Clicked += Close;
        List.Changed += _ => Show();
    }

    protected override void OnEnabled() => Show();

    protected override void OnDisabled() => Close();

    private void Show() => Words.Value = List.Picked?.Object.Find<Text>(withInactive: true)?.Value ?? "";
}
