namespace Zorpa;

public sealed class CharacterLevelData : BaseData<CharacterLevelToken>
{
    public int Level { get; private set; }
    /// <summary>All copies it takes to reach the level.</summary>
    public int Count { get; private set; }

    protected override string Key => Level.ToString();

    public override void Parse(CharacterLevelToken token)
    {
        Level = token.level;
        Count = token.count;
    }
}
