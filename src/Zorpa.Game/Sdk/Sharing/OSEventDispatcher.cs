using Zorpa.Sdk;

namespace VessaCorp.Skarn.Sharing;

public sealed class OSEventDispatcher : InterfaceDisposable
{
    private readonly ShareSheet _sheet;

    internal OSEventDispatcher(ShareSheet sheet) => _sheet = sheet;

    /// <summary>Tells what has happened since the last time. False once it was given back.</summary>
    public bool Dispatch()
    {
        if (IsDisposed) return false;
        _sheet.Tell();
        return true;
    }
}
