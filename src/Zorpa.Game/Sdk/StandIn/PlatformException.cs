namespace Zorpa.Sdk;

/// <summary>The platform can't do what was asked. Whoever asked hears of it as an <see cref="Error"/>.</summary>
internal sealed class PlatformException(int code, string reason) : Exception(reason)
{
    public int Code => code;
}
