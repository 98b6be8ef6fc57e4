namespace Zorpa;

/// <summary>How much of what is new has arrived.</summary>
[Bundleable("Home_ResourceDownload")]
public sealed class ResourceDownloadProgress : BaseUI
{
    /// <summary>The narrow one, below the board of the coin game. It takes half a minute to fill, however fast everything comes.</summary>
    public const string InGame = "Ingame_ResourceDownload";

    [Authored] private Slider _slider = null!;
    [Authored] private Text? _title;

    /// <summary>What goes on, until it is over.</summary>
    [Authored] private Text? _words;

    /// <summary>Seconds from empty to full, at least.</summary>
    [Authored] private float _shortestTime;

    private float _value;

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        set
        {
            _value = value;
            if (_shortestTime == 0) _slider.Value = value;
        }
    }

    /// <summary>As the player sees it.</summary>
    public bool IsFull => _slider.Value >= 1;

    public string Title { set => _title?.Value = value; }

    public void TellEnd() => _words?.Value = Localizator.ToLocalString("#ui_loading_msg_newresource6");

    protected override void OnShow() => _slider.Value = 0;

    protected override void OnUpdate()
    {
        if (_shortestTime > 0) _slider.Value = MathF.Min(_value, _slider.Value + Host.Clock.Delta / _shortestTime);
    }
}
