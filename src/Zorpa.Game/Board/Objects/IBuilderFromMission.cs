namespace Zorpa;

/// <summary>Puts what a goal asks for on the board. It lies beside the goal's <see cref="IClearChecker"/>.</summary>
public interface IBuilderFromMission
{
    void DoSpawnByMission();
}
