/*
 * Equips the unattended stage: the study mode gets the cycle that learns, the other two the one
 * that plays and counts, and each gets the automatic shooter and pop manager.
 */
namespace Zorpa;

public partial class AutoGame
{
    /// <summary>The first stages are no tutorials here.</summary>
    protected override PlayMode ChooseParts() => PlayMode.Of(GameMode) with
    {
        Cycle = AutoGameMode == AutoMode.Study
            ? Util.GetSingletoneComponent<NeuronLearningGameManager>
            : Util.GetSingletoneComponent<NeuronPlayingGameManager>,
        Pops = Util.GetSingletoneComponent<AutoPopManager>,
        Shooter = ShooterType.AutoShooter,
    };

    protected override void LoadInGameCharacter()
    {
        var body = CharacterManager.InstantiateIngameCharacter()
            ?? throw new InvalidOperationException($"The character \"{_characterId}\" can't be shown; {Object.Path} needs the characterId of another one.");
        // AutoCharacter is added to the body's own object, and OnInit runs last, when the shooter
        // already has that body.
        body.InitInGame();
        Character = body.Object.Add<AutoCharacter>();
        Shooter.SetShooter(body);
        Character.OnInit();
    }
}
