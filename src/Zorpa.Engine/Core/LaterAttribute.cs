namespace Zorpa.Engine;

/// <summary>Marks what works only in part, and says what is still to come.</summary>
[AttributeUsage(AttributeTargets.All, AllowMultiple = true)]
public sealed class LaterAttribute(string what) : Attribute
{
    public string What => what;
}
