using System.Collections;

namespace Zorpa;

/// <summary>A lesson: what it prepares, when it can begin, and its steps.</summary>
public sealed class TutorialMaterial
{
    /// <summary>By which the server and the player remember it.</summary>
    [Authored] public int Id { get; set; }

    [Authored] public TutorialInvokeType InvokeType { get; set; }

    /// <summary>It counts as learned before its first step.</summary>
    [Authored] public bool IsImmediatelyComplete { get; set; }

    /// <summary>What the player took along stays off the board when it ends.</summary>
    [Authored] public bool DontPlaceItemOnComplete { get; set; }

    /// <summary>One of its steps has told the server already.</summary>
    [Authored] public bool DontSendCompleteCallToServer { get; set; }

    /// <summary>One after the other, before the first step is seen.</summary>
    [Authored] public List<TutorialComponent> WaitList { get; set; } = [];

    /// <summary>As soon as the lesson is chosen.</summary>
    [Authored] public List<TutorialComponent> InitList { get; set; } = [];

    [Authored] public List<TutorialComponent> StepList { get; set; } = [];

    /// <summary>All at once, when the last step is done.</summary>
    [Authored] public List<TutorialComponent> EndList { get; set; } = [];

    /// <summary>Without all of them it doesn't begin.</summary>
    [Authored] public List<TutorialComponent> ConditionList { get; set; } = [];

    public bool IsTutorialConditionSatisfied() => ConditionList.TrueForAll(condition => condition.IsConditionSatisfied(null));

    public IEnumerator WaitForStart()
    {
        foreach (var step in WaitList) yield return step.DoAction(null);
    }
}
