using System.Runtime.CompilerServices;

namespace VessaCorp.Skarn.Sharing;

/// <summary>A part of the sharing that its user gives back. Each is a loan of its own, whatever it was made from.</summary>
public abstract class InterfaceDisposable : IDisposable
{
    public bool IsDisposed { get; private set; }

    public virtual void Dispose()
    {
        IsDisposed = true;
        GC.SuppressFinalize(this);
    }

    private protected static T Check<T>(T? argument, [CallerArgumentExpression(nameof(argument))] string name = "")
        where T : InterfaceDisposable
    {
        ArgumentNullException.ThrowIfNull(argument, name);
        return argument.IsDisposed ? throw new ObjectDisposedException(name) : argument;
    }
}
