/*
 * Spawns the boss, then moves it on by two cells.
 */
namespace Zorpa;

public class SpawnBoss : SkillPreviewComponent
{
    protected override void Act()
    {
        Board?.SpawnSnake();
        Board?.SnakeDown();
    }
}
