namespace Zorpa;

/// <summary>The order of a stage's phases, from the ready board to its end.</summary>
[Later("who takes part, the beginning and the end of a stage, and skills")]
public partial class MainGameManager : BaseGameManager
{
    private readonly List<object> _waitingSkillArranges = [];

    /// <summary>A skill's bubbles flow only after these are done.</summary>
    public void RegisterWaitingSkillArrange(object thing)
    {
        if (!_waitingSkillArranges.Contains(thing)) _waitingSkillArranges.Add(thing);
    }

    public void ReleaseSkillArrange(object thing) => _waitingSkillArranges.Remove(thing);
}
