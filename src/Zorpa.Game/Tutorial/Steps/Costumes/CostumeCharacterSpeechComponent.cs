using System.Numerics;

namespace Zorpa;

/// <summary>Words about somebody in the town, who stands still for them.</summary>
public class CostumeCharacterSpeechComponent : OutSpeechTutorialComponent
{
    private HomeCharacter? _character;

    /// <summary>Whoever comes along into stages, unless it says another one.</summary>
    [Authored] public string CharacterId { get; set; } = "";

    public override bool IsPossible => Character.Exists();

    protected HomeCharacter? Character =>
        Home.Characters?.GetHomeCharacter(CharacterId == "" ? CharacterManager.InGameCharacterId : CharacterId);

    public override void Init(TutorialView? view)
    {
        _character = Character;
        _character?.ForceStopFSM();
        if (_character.Exists()) Home.Camera?.FocusToActor(_character, _character.FocusTime);
    }

    public override void End()
    {
        if (_character.Exists()) _character.ForceStartFSM();
    }

    public override Vector3 GetHandPos() => Character?.Object.Need<TouchShape>().Center ?? default;
}
