/*
 * Describes a character by group, grade, highest level and order; missing numbers become 0.
 */
namespace Zorpa;

public sealed class CharacterToken : BaseToken
{
    public int char_no;
    public string? char_id;
    public string? char_group_id;
    public int max_level;
    public int mission_heart;
    public int order;
    public int grade;
    public bool enable;
}
