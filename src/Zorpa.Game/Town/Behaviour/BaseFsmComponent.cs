using System.Collections;

namespace Zorpa;

/// <summary>Something that a visitor can be busy with.</summary>
public abstract class BaseFsmComponent
{
    protected const string IdleAnimation = "Idle", WalkAnimation = "Walk";

    /// <summary>For what lasts until something else is asked for.</summary>
    protected static readonly Wait Forever = Wait.Until(() => false);

    /// <summary>One of <see cref="FsmState"/>.</summary>
    public abstract string State { get; }

    /// <summary>Nobody may send it away meanwhile.</summary>
    public virtual bool FixedPosition => true;

    protected HomeCharacter Character { get; private set; } = null!;

    /// <summary>Seconds that words stay.</summary>
    protected static float InteractionTime => Home.Characters!.CharacterInteractionTime;

    public void Initialize(HomeCharacter character) => Character = character;

    public abstract IEnumerator DoFsm();

    public virtual void OnFsmStartThis() { }

    public virtual void OnFsmStartOther() { }

    protected void StandStill()
    {
        Character.Stop();
        Character.LookForward();
    }

    protected void Speak(string motionName, string speechKey)
    {
        Character.PlayAnimation(motionName);
        Character.ShowSpeech(Localizator.ToLocalString(speechKey), InteractionTime);
    }

    protected void BeSilent()
    {
        Character.PlayAnimation(IdleAnimation);
        Character.HideBalloons();
    }
}
