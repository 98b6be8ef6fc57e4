namespace Zorpa;

/// <summary>Helps or hinders by how far the goals lag behind the turns.</summary>
public class InGameBalanceSupporter : Component
{
    /// <summary>Nothing is helped.</summary>
    public bool BlockAll { get; set; } = true;
}
