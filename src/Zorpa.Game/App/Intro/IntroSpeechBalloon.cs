namespace Zorpa;

/// <summary>Wenri speaks to the player. The balloon grows with the words.</summary>
public sealed class IntroSpeechBalloon : Component
{
    [Authored] private CharacterHolder _character = null!;

    public void PlayCharAnim(string animation) => _character.Play(animation);

    protected override void OnCreated() => _character.Show("wenri_basic");
}
