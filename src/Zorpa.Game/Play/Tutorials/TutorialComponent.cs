using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>
/// A step of a lesson: what is said and pointed at, which touch ends it, and what follows then. The same classes prepare a lesson
/// and end it.
/// </summary>
public abstract class TutorialComponent
{
    [Authored] public TutorialSpeechType SpeechType { get; set; }
    [Authored] public TutorialArrowType ArrowType { get; set; }
    [Authored] public TutorialProcessType ProcessType { get; set; }
    [Authored] public TutorialHandType HandType { get; set; }

    /// <summary>What the step shows above the darkness: a copy of the button to press, for example.</summary>
    [Authored] public ObjectTemplate? TemplateResource { get; set; }

    /// <summary>The key of what is said.</summary>
    [Authored] public string MessageTag { get; set; } = "";

    /// <summary>What the guide does meanwhile.</summary>
    [Authored] public string CharAnimName { get; set; } = "Talk";

    /// <summary>The next step follows at once.</summary>
    [Authored] public bool ChainedProcessing { get; set; }

    [Authored] public bool IsDimmedUse { get; set; }

    /// <summary>Degrees.</summary>
    [Authored] public float ArrowAngle { get; set; }

    [Authored] public float HandAngle { get; set; }
    [Authored] public Vector3 ArrowDistance { get; set; }
    [Authored] public Vector3 HandDistance { get; set; }

    /// <summary>So many seconds pass before it is seen.</summary>
    [Authored] public float StepDelayTime { get; set; }

    /// <summary>Fingers reach the town or the board.</summary>
    [Authored] public bool IsBoxColliderBlock { get; set; }

    /// <summary>With this step the lesson counts as learned.</summary>
    [Authored] public bool SendCompleteRequest { get; set; }

    /// <summary>Whether a touch ends the step.</summary>
    /// <param name="touched">The cell below the finger, for steps on the board.</param>
    public virtual bool IsConditionSatisfied(Pos3? touched) => true;

    /// <summary>What follows. The step is over with it.</summary>
    public virtual IEnumerator DoAction(Pos3? touched)
    {
        yield return null;
    }

    /// <summary>Prepares what the step speaks of.</summary>
    /// <param name="view">Null for what only prepares the lesson.</param>
    public virtual void Init(TutorialView? view) { }

    /// <summary>What the step speaks of is there. The lesson breaks off without it, also when it goes while the player thinks.</summary>
    public virtual bool IsPossible => true;

    /// <summary>The player has done without the view's help what the step waits for.</summary>
    public virtual bool IsDone => false;

    /// <summary>What followed came to nothing, because the server refused it, for example. The lesson breaks off.</summary>
    public virtual bool HasFailed => false;

    /// <summary>However the step has ended, what it lifted or held still is as before.</summary>
    public virtual void End() { }

    /// <summary>In the world.</summary>
    public virtual Vector3 GetArrowPos() => default;

    public virtual Vector3 GetHandPos() => default;

    /// <summary>The player does what the step explains.</summary>
    public virtual void GoNextPhase() { }

    /// <summary>The player has failed, and tries again.</summary>
    public virtual void GoPrevPhase() { }
}
