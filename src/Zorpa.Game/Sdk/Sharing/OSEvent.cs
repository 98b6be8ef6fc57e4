using Zorpa.Sdk;

namespace VessaCorp.Skarn.Sharing;

public sealed class OSEvent : InterfaceDisposable
{
    private readonly ShareSheet _sheet;

    internal OSEvent(ShareSheet sheet) => _sheet = sheet;

    /// <param name="appName">To whom the player gave it.</param>
    public delegate void IOSEventFinishedCallbackDelegate(TResult tr, string? appName);

    /// <summary>Whoever hears of the end of a share while somebody dispatches: one at a time, or null for nobody.</summary>
    public void SetIOSEventFinishedCallback(IOSEventFinishedCallbackDelegate? callback) => Check(this)._sheet.Finished = callback;
}
