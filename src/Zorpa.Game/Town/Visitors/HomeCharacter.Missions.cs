namespace Zorpa;

// What it asks of the player.
public partial class HomeCharacter
{
    /// <summary>It began the conversation.</summary>
    public bool IsSpeechFrom => false;

    /// <summary>Something new begins: a mission that waits can begin, too.</summary>
    public void OnStartFsmState() { }

    public MissionDecoResultData? GetMissionDecoResult() => null;

    public IReadOnlyList<MissionCharacterSpeechData> GetMissionCharacterSpeeches() => [];

    public void EndDecoInteraction() { }

    public void EndCharacterInteraction() { }
}
