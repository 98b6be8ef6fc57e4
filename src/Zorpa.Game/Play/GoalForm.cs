namespace Zorpa;

/// <summary>How what a stage asks for is shown above the board.</summary>
public enum GoalForm
{
    /// <summary>Things to collect or to remove, each with its number.</summary>
    Things,

    /// <summary>A gauge with what a boss has left.</summary>
    Life,

    /// <summary>Nothing but coins: as many as there are time for.</summary>
    Coins,
}
