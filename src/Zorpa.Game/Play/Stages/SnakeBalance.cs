namespace Zorpa;

/// <summary>The numbers by which a boss is fought, named as in the stage's balance. What that leaves out is 0.</summary>
public sealed class SnakeBalance
{
    private const int UsualLife = 5;
    private const int UsualTime = 50;

    /// <summary>For a boss outside of its own stage.</summary>
    public static SnakeBalance Usual { get; } = new()
    {
        SnakeDamageAroundPop = 1,
        SnakeDamage4Bomb = 2,
        SnakeDamage5Bomb = 3,
        SnakeDamage6Bomb = 4,
        SnakeDamage7Bomb = 5,
        SnakeUpTime = 5,
    };

    /// <summary>Without any the boss could be neither hurt nor beaten.</summary>
    public int SnakeLife { get; init => field = value > 0 ? value : UsualLife; } = UsualLife;

    public int SnakeDamageAroundPop { get; init; }
    public int SnakeDamage4Bomb { get; init; }
    public int SnakeDamage5Bomb { get; init; }
    public int SnakeDamage6Bomb { get; init; }
    public int SnakeDamage7Bomb { get; init; }

    /// <summary>Seconds from the first cell of its way to the last. It can't take none.</summary>
    public int SnakeTime { get; init => field = value > 0 ? value : UsualTime; } = UsualTime;

    /// <summary>Seconds of its way that a bomb throws it back.</summary>
    public int SnakeUpTime { get; init; }

    /// <param name="values">A JSON object, or nothing.</param>
    public static SnakeBalance Read(string values) => ObjectMapper.Read<SnakeBalance>(values is "" ? "{}" : values) ?? new SnakeBalance();
}
