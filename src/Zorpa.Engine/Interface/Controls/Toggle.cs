namespace Zorpa.Engine;

/// <summary>A button with two states. Each tap changes it.</summary>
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
            Changed?.Invoke(value);
        }
    }

    protected override void OnCreated() => (Object.Get<Button>() ?? Object.Add<Button>()).Clicked += () => IsOn = !IsOn;

    protected override void OnEnabled() => Show();

    private void Show()
    {
        if (!IsRunning) return;
        if (OnObject.Exists()) OnObject.IsActive = IsOn;
        if (OffObject.Exists()) OffObject.IsActive = !IsOn;
        if ((IsOn ? OnSprite : OffSprite) is { } sprite && Object.Get<Image>() is { } picture) picture.Sprite = sprite;
    }
}
