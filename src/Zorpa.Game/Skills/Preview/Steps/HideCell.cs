namespace Zorpa;

/// <summary>They are only out of sight, and still lie there.</summary>
public class HideCell : ShowCell
{
    protected override bool IsShown => false;
}
