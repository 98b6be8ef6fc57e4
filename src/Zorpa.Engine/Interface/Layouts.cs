namespace Zorpa.Engine;

/// <summary>Interface parts that arrange others; those that need it are rebuilt once at the end of a step.</summary>
internal sealed class Layouts
{
    public void Step() { }
}
