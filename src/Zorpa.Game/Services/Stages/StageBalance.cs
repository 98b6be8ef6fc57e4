/*
 * Holds a stage's numbers in open fields, to be zeroed in place or duplicated whole.
 */
namespace Zorpa;

/// <summary>The numbers that a stage plays by.</summary>
public sealed class StageBalance
{
    public int StageID;
    public GameMode GameMode;
    public GameDifficulty Difficulty;
    public int BallCount;
    public int BestPickPer;
    public int ComboBlockPer;
    public int MaxComboCount;
    public int RandomPer;
    public int SpecialBlockPer;
    public int MinimumSpecialMatchCountOnStart;
    public int BuileMatching7RateOnStart;
    public int BuileMatching6RateOnStart;
    public int BuileMatching5RateOnStart;
    public int SelectBuestColorOnMap;

    /// <summary>The stage stays the same one.</summary>
    public void Reset()
    {
        // StageID, GameMode and Difficulty keep their values. A number added to the class has to
        // be zeroed here too, or it outlives the reset.
        BallCount = BestPickPer = ComboBlockPer = MaxComboCount = RandomPer = SpecialBlockPer = 0;
        MinimumSpecialMatchCountOnStart = SelectBuestColorOnMap = 0;
        BuileMatching7RateOnStart = BuileMatching6RateOnStart = BuileMatching5RateOnStart = 0;
    }

    /// <summary>
    /// A shallow copy: a list added as a field would be shared by both.
    /// </summary>
    public StageBalance Clone() => (StageBalance)MemberwiseClone();
}
