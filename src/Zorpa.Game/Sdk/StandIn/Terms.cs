namespace Zorpa.Sdk;

/// <summary>What becomes of the player's data, and whether the player agreed.</summary>
internal sealed class Terms
{
    private readonly PrivateFile<string> _file = new("terms");

    public Terms() => AreAccepted = _file.TryRead() is not null;

    public bool AreAccepted { get; private set; }

    /// <summary>Tells whether the player agrees.</summary>
    public async Task<bool> Show()
    {
        if (await Sheet.Ask("#platform_terms", "#platform_terms_desc", "#ui_common_btn_ok").ConfigureAwait(false) is null) return false;
        _file.Write(OstrelSDK.SdkVersion);
        return AreAccepted = true;
    }
}
