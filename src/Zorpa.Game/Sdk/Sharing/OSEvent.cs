using Zorpa.Sdk;

namespace VessaCorp.Skarn.Sharing;

public sealed class OSEvent : InterfaceDisposable
{
    private readonly ShareSheet _sheet;

    internal OSEvent(ShareSheet sheet) => _sheet = sheet;

    /// <param name="appName">To whom the player gave it.</param>
    public delegate void IOSEventFinishedCallbackDelegate(TResult tr, string? appName);

    /// <summary>Hears of the end of a share while somebody dispatches. It takes the place of the one before; null is for nobody.</summary>
    public void SetIOSEventFinishedCallback(IOSEventFinishedCallbackDelegate? callback) => Check(this)._sheet.Finished = callback;
}
