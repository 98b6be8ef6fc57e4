/*
 * Carries the start, end and item fields of one tutorial as plain values; conditions stay nullable
 * text, neither parsed nor checked.
 */
namespace Zorpa;

public sealed class TutorialToken : BaseToken
{
    public int tutorial_no;
    public string? tutorial_type;
    public string? location;
    public string? start_condition;
    public string? start_stage;
    public string? pre_tutorial;
    public string? end_condition;
    public string? end_value;
    public string? clear_item_id;
    public string? get_item_id;
}
