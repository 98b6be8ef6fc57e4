namespace Zorpa.Engine;

/// <summary>A button with two states. Each tap changes it; one of a <see cref="Choice"/> goes off with the next one.</summary>
public sealed class Toggle : Component
{
    public event Action<bool>? Changed;

    /// <summary>Seen while it is on.</summary>
    [Authored] public SceneObject? OnObject { get; set; }

    [Authored] public SceneObject? OffObject { get; set; }

    /// <summary>What the image on the same object shows while it is on.</summary>
    [Authored] public Sprite? OnSprite { get; set; }

    [Authored] public Sprite? OffSprite { get; set; }

    [Authored]
    public bool IsOn
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Show();
            Host.Log.Tell(this, Changed, listener => listener(IsOn));
        }
    }

    protected override void OnCreated() => (Object.Get<Button>() ?? Object.Add<Button>()).Clicked += Change;

    protected override void OnEnabled() => Show();

    private void Change()
    {
        if (Object.FindAbove<Choice>() is { } choice) choice.Pick(this);
        else IsOn = !IsOn;
    }

    private void Show()
    {
        if (!IsRunning) return;
        if (OnObject.Exists()) OnObject.IsActive = IsOn;
        if (OffObject.Exists()) OffObject.IsActive = !IsOn;
        if ((IsOn ? OnSprite : OffSprite) is { } sprite && Object.Get<Image>() is { } picture) picture.Sprite = sprite;
    }
}
