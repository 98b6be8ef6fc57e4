/*
 * Holds hand-set balance numbers for one stage and turns them into the response type that a server
 * answer would have. ToPBGetStageBalanceResponse copies the plain numbers across, casts the two
 * enums to int and makes a PBStageGoal from each goal. The snake numbers go another way:
 * GetSnakeJson packs them into one JSON string, which travels in SnakeValues. Both read the fields
 * when called, so a later edit shows only in a new response.
 */
using System.Text.Json.Nodes;
using PB.Stage;

namespace Zorpa;

/// <summary>A developer's own numbers for one stage, which can stand in for the server's.</summary>
public sealed partial class LocalStageBalanceInfo : Message
{
    public GameMode GameMode = GameMode.MAIN;
    public GameDifficulty Difficulty = GameDifficulty.NORMAL;
    public List<Response_StageGoal> StageGoals = [];
    public int BallCount = 10;
    public int BestPickPer = 50;
    /// <summary>
    /// Leaves under another name, as ComboBlockPer.
    /// </summary>
    public int ComboBlockRate = 50;
    public int MaxComboCount = 1;
    public int BestBallPer = 5;
    /// <summary>
    /// This and the seven below reach the response through GetSnakeJson, which uses the field names
    /// as keys, so renaming one changes the JSON.
    /// </summary>
    public int SnakeLife;
    public int SnakeDamageAroundPop;
    public int SnakeDamage4Bomb;
    public int SnakeDamage5Bomb;
    public int SnakeDamage6Bomb;
    public int SnakeDamage7Bomb;
    public int SnakeTime;
    public int SnakeUpTime;

    /// <summary>What a stage can ask for. A slash leads into a group.</summary>
    public static IReadOnlyList<string> GoalString { get; } =
    [
        "Bubble/Wenri", "Bubble/Pesko", "Bubble/Brumi", "Bubble/Ozzi", "Bubble/Istel", "Bubble/Gavri", "Bubble/Fenlo", "Bubble/Durva",
        "MusicNote", "Chain", "Flower", "Dust", "Ice", "Leaf", "Box", "Candy", "Milk", "Bingo", "Snake",
        "Slime/Slime_TRIANGLE_2", "Slime/Slime_TRIANGLE_3", "Slime/Slime_RECT_UP_1x2", "Slime/Slime_RECT_VARIANT_2x3", "Jelly",
    ];

    /// <summary>
    /// StageGoals must not be null, or Select throws; an empty list gives a response without goals.
    /// </summary>
    public PBGetStageBalanceResponse ToPBGetStageBalanceResponse() => new()
    {
        StageBalance = new PBStageBalance
        {
            GameMode = (int)GameMode,
            Difficulty = (int)Difficulty,
            BallCount = BallCount,
            ComboBlockPer = ComboBlockRate,
            MaxComboCount = MaxComboCount,
            BestPickPer = BestPickPer,
            BestBallPer = BestBallPer,
            SnakeValues = GetSnakeJson(),
        },
        StageGoalList = { StageGoals.Select(goal => new PBStageGoal { GoalCount = goal.GoalCount, GoalType = goal.GoalType }) },
    };

    /// <summary>The boss's numbers as the stage reads them.</summary>
    public string GetSnakeJson() => new JsonObject
    {
        [nameof(SnakeLife)] = SnakeLife,
        [nameof(SnakeDamageAroundPop)] = SnakeDamageAroundPop,
        [nameof(SnakeDamage4Bomb)] = SnakeDamage4Bomb,
        [nameof(SnakeDamage5Bomb)] = SnakeDamage5Bomb,
        [nameof(SnakeDamage6Bomb)] = SnakeDamage6Bomb,
        [nameof(SnakeDamage7Bomb)] = SnakeDamage7Bomb,
        [nameof(SnakeTime)] = SnakeTime,
        [nameof(SnakeUpTime)] = SnakeUpTime,
    }.ToJsonString();
}
