/*
 * Hands requests to the ShareSheet of the ShareComponent it was cast from. Casting it further
 * gives the same sheet to OSEvent and OSEventDispatcher, so all of them work on the same shares.
 */
using Zorpa.Sdk;

namespace VessaCorp.Skarn.Sharing;

public sealed class OSService : InterfaceDisposable
{
    private readonly ShareSheet _sheet;

    internal OSService(ShareSheet sheet) => _sheet = sheet;

    public static explicit operator OSEvent(OSService? service) => new(Check(service)._sheet);

    public static explicit operator OSEventDispatcher(OSService? service) => new(Check(service)._sheet);

    public void Share(OSRequest request)
    {
        Check(request);
        Check(this)._sheet.Share(request);
    }
}
