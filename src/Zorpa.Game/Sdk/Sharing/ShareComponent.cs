using Zorpa.Sdk;

namespace VessaCorp.Skarn.Sharing;

/// <summary>What sharing begins with. Once it is given back, nobody hears of the end of a share any more.</summary>
public sealed class ShareComponent : InterfaceDisposable
{
    private readonly ShareSheet _sheet = new();

    public bool IsInitialized => Check(this)._sheet.IsInitialized;

    public static explicit operator OSService(ShareComponent? component) => new(Check(component)._sheet);

    public void Initialize(string appId, Phase phase)
    {
        ArgumentNullException.ThrowIfNull(appId);
        Check(this)._sheet.Initialize();
    }

    public override void Dispose()
    {
        _sheet.Finished = null;
        base.Dispose();
    }
}
