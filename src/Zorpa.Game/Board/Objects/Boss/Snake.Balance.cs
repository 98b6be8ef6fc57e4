namespace Zorpa;

// The numbers of the stage that is played. They go with it.
public partial class Snake
{
    public static int SNAKE_LIFE => Balance.SnakeLife;
    public static int SNAKE_DAMAGE_AROUND_POP => Balance.SnakeDamageAroundPop;
    public static int SNAKE_DAMAGE_4BOMB => Balance.SnakeDamage4Bomb;
    public static int SNAKE_DAMAGE_5BOMB => Balance.SnakeDamage5Bomb;
    public static int SNAKE_DAMAGE_6BOMB => Balance.SnakeDamage6Bomb;
    public static int SNAKE_DAMAGE_7BOMB => Balance.SnakeDamage7Bomb;

    // Bombs that only skills make do as much as those that they are like.
    public static int SNAKE_DAMAGE_MEDIUM => SNAKE_DAMAGE_5BOMB;
    public static int SNAKE_DAMAGE_CROSS => SNAKE_DAMAGE_6BOMB;

    public static int SNAKE_TIME => Balance.SnakeTime;
    public static int SNAKE_UP_TIME => Balance.SnakeUpTime;

    /// <summary>How much stronger every hit is, while a skill makes it so.</summary>
    public static float SNAKE_DAMAGE_MULTIPLIER
    {
        get => Stage?.DamageMultiplier ?? 1;
        set => Stage?.DamageMultiplier = value;
    }

    private static SnakeStageManager? Stage => Game.Stage as SnakeStageManager;

    private static SnakeBalance Balance => Stage?.Balance ?? SnakeBalance.Usual;
}
