namespace Zorpa;

/// <summary>What a list remembers of a row while no view shows it.</summary>
public sealed class LayoutElementStatus
{
    /// <summary>A row that can fold begins open.</summary>
    public bool Expanded { get; set; } = true;

    /// <summary>As it was drawn last; until then, as its template has it.</summary>
    public float Height { get; set; }
}
