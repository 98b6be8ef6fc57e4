using PB.Enum;

namespace Zorpa;

public partial class AutoGame
{
    protected override void buildManager()
    {
        Stage = GameMode switch
        {
            GameMode.PACKMAN => Util.GetSingletoneComponent<PackManStageManager>(),
            GameMode.BOSS => Util.GetSingletoneComponent<SnakeStageManager>(),
            _ => Util.GetSingletoneComponent<MainGameStageManager>(),
        };
        StageClear = GameMode == GameMode.BOSS
            ? Util.GetSingletoneComponent<BossStageClearManager>()
            : Util.GetSingletoneComponent<StageClearManager>();
        Grid = Util.GetSingletoneComponent<Cell.CellGrid>();
        IngameItem = Util.GetSingletoneComponent<IngameItemManager>();
        LoadShooter(ShooterType.AutoShooter);
        Cycle = AutoGameMode == AutoMode.Study
            ? Util.GetSingletoneComponent<NeuronLearningGameManager>()
            : Util.GetSingletoneComponent<NeuronPlayingGameManager>();
        UI = Util.GetSingletoneComponent<GameUIManager>();
        Pops = Util.GetSingletoneComponent<AutoPopManager>();
        LoadInGameCharacter();
        _ = EffectFactory.Instance;
        BubbleFactory = Util.GetSingletoneComponent<BubbleFactory>();
        AttachAllActorsToGameInstance();
        SetBg(StageManager.GetStageType() == PBStageType.Extra ? "Solvane_IngameBg1" : "IngameBg1");
        Host.Clock.Scale = 1;
        StageManager.StartNew();
    }

    protected override void LoadInGameCharacter()
    {
        var body = CharacterManager.InstantiateIngameCharacter()
            ?? throw new InvalidOperationException($"The character \"{_characterId}\" can't be shown; {Object.Path} needs the characterId of another one.");
        body.InitInGame();
        Character = body.Object.Add<AutoCharacter>();
        Shooter.SetShooter(body);
        Character.OnInit();
    }
}
