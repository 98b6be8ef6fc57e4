namespace Zorpa;

/// <summary>The root of a stage's scene, through which its parts reach each other.</summary>
[Later("the stage's parts and its balance")]
public class Game : SingletonSceneObject<Game>
{
    public static StageClearManager StageClear => Util.GetSingletoneComponent<StageClearManager>();
    public static Shooter Shooter => Util.GetSingletoneComponent<Shooter>();
    public static PopManager Pops => Util.GetSingletoneComponent<PopManager>();

    public static GameMode GameMode => GameMode.MAIN;
}
