/*
 * Links two character groups, from one to the other, by number.
 */
namespace Zorpa;

public sealed class MissionCharacterToken : BaseToken
{
    public int mission_char_no;
    public string? from_char_group_id;
    public string? to_char_group_id;
}
