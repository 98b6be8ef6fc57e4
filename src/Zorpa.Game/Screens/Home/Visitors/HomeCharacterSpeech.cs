namespace Zorpa;

/// <summary>A visitor at the edge of the screen who says something.</summary>
[Bundleable("Home_CharacterSpeech")]
[Later("what is said")]
public class HomeCharacterSpeech : BaseUI;
