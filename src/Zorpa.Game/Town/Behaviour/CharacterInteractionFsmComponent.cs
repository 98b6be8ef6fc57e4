using System.Collections;

namespace Zorpa;

/// <summary>One side of a conversation; the other visitor plays the same lines at the same time.</summary>
public sealed class CharacterInteractionFsmComponent : BaseFsmComponent
{
    /// <summary>Ends the line that is being said, for both of them.</summary>
    public static bool CharacterInteractionSkip
    {
        get => TownGates.Current.IsLineSkipped;
        set => TownGates.Current.IsLineSkipped = value;
    }

    public override string State => FsmState.CHARACTER_INTERACTION;

    public override IEnumerator DoFsm()
    {
        Character.Stop();
        Character.LookContactCharacter();
        var speaker = Character.IsSpeechFrom ? MissionSpeechTargetType.FROM : MissionSpeechTargetType.TO;
        var lines = Character.GetMissionCharacterSpeeches();
        if (lines.Count == 0) BeSilent();
        foreach (var line in lines)
        {
            if (line.Target == speaker)
            {
                SoundManager.PlaySfx("event_friends_talk");
                Speak(line.MotionName, line.SpeechKey);
            }
            else Character.PlayAnimation(IdleAnimation);

            CharacterInteractionSkip = false;
            var end = Character.Host.Clock.GameTime + InteractionTime;
            while (!CharacterInteractionSkip && Character.Host.Clock.GameTime < end) yield return null;
            // The other one sees the skip, too, before the next line takes it back.
            yield return null;
            yield return null;
            Character.HideBalloons();
        }
        if (Character.IsSpeechFrom) Character.EndCharacterInteraction();
        yield return Forever;
    }
}
