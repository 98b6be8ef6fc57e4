/*
 * Names by which states are asked for: MainFsm compares them with the State of its components. A
 * name that no component has, such as the empty one, raises no error but makes the visitor choose
 * for itself.
 */
namespace Zorpa;

/// <summary>What visitors of the town can be busy with.</summary>
public static class FsmState
{
    public const string IDLE = "Idle";
    public const string CONGRATULATE = "Congratulate";
    public const string DRAG = "Drag";
    public const string MOVE_TO_RANDOM_POINT = "MoveToRandomPoint";
    public const string MOVE_TO_OPPOSITE = "MoveToOpposite";
    public const string TOUCH_INTERACTION = "TouchInteraction";
    public const string MOVE_INTERACTION = "MoveInteraction";
    public const string DECO_INTERACTION = "DecoInteraction";
    public const string CHARACTER_INTERACTION = "CharacterInteraction";
    public const string STORY_INTERACTION = "StoryInteraction";
    public const string CLOSE_DECO = "CloseDeco";
}
