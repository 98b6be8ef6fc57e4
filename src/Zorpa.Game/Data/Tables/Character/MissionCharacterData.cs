namespace Zorpa;

public sealed class MissionCharacterData : BaseData<MissionCharacterToken>
{
    public int No { get; private set; }
    /// <summary>Who has the mission.</summary>
    public string FromGroupId { get; private set; } = "";
    /// <summary>Whom it wants to meet, unless the server names somebody else.</summary>
    public string ToGroupId { get; private set; } = "";

    protected override string Key => No.ToString();

    public override void Parse(MissionCharacterToken token)
    {
        No = token.mission_char_no;
        FromGroupId = token.from_char_group_id ?? "";
        ToGroupId = token.to_char_group_id ?? "";
    }
}
