namespace Zorpa;

/// <summary>Chooses the shots of a game that nobody plays.</summary>
public interface Agent
{
    /// <summary>A turn begins.</summary>
    void Ready();

    /// <summary>The game begins.</summary>
    void Init();

    /// <summary>The board lies still, and a shot is wanted.</summary>
    void Run();

    void EndTurn();

    void EndGame();

    /// <summary>Without a cell when nothing pops.</summary>
    Cell.PopInfo FindTargetCell();
}
