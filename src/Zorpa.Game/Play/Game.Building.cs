namespace Zorpa;

// Who plays the stage: the parts that the scene brought, and new ones in the place of the others.
public partial class Game
{
    public static void LoadShooter(string shooterName)
    {
        var shooter = QuentaResources.Shooter(shooterName) ?? throw new InvalidOperationException(
            $"There is no shooter \"{shooterName}\", and nothing can be played without one; add it to content/templates/ingame/shooter.");
        Attach(shooter);
        shooter.Transform.LocalPosition = new(0, 0, -4);
        Shooter = shooter;
    }

    public static void AttachAllActorsToGameInstance()
    {
        Attach(Cycle);
        Attach(Grid);
        Attach(Pops);
        Attach(Stage);
        Attach(IngameItem);
        Attach(StageClear);
        Attach(BubbleFactory);
    }

    protected virtual string Background => StageManager.Kind.Background;

    /// <summary>Finds or makes everybody whom <see cref="ChooseParts"/> names.</summary>
    protected virtual void buildManager()
    {
        var parts = ChooseParts();
        _cycle = parts.Cycle();
        _stage = parts.Stage();
        _pops = parts.Pops();
        _stageClear = parts.StageClear();
        _ingameItem = parts.Items();
        _grid = parts.Grid();
        if (parts.StaysAwake) Host.Display.StaysAwake = true;

        LoadShooter(parts.Shooter);
        _ui = parts.UI();
        LoadInGameCharacter();
        // It fills its pools when it is first asked for, and the first pop has no time for that.
        _ = EffectFactory.Instance;
        _bubbleFactory = parts.Bubbles();
        AttachAllActorsToGameInstance();
        SetBg(Background);
    }

    /// <summary>The stage's mode says who plays it. Roots that aren't played by a person put others in their place.</summary>
    protected virtual PlayMode ChooseParts()
    {
        _mode = PlayMode.ModeOf(_copiedBalance);
        return PlayMode.Of(_mode);
    }

    /// <summary>The player's visitor comes to the shooter.</summary>
    protected virtual void LoadInGameCharacter()
    {
        var body = CharacterManager.InstantiateIngameCharacter() ?? throw new InvalidOperationException(
            "Neither the player's character nor Wenri can be shown, and nobody else could shoot; look into content/templates/character.");
        body.InitInGame();
        LetPlay(body);
    }

    protected static void LetPlay(CharacterBody body)
    {
        Shooter.SetShooter(body);
        Character = body.Object.Need<InGameCharacter>();
        Character.OnInit();
    }

    protected void LoadTutorial()
    {
        InGameTutorial = Util.GetSingletoneComponent<InGameTutorialManager>();
        InGameTutorial.SetNextTutorial();
    }

    protected void SetBg(string backgroundName)
    {
        if (QuentaResources.InGameBg(backgroundName) is not { } background)
        {
            Debug.LogError($"There is no background \"{backgroundName}\"; add it to content/templates/ingamebg.");
            return;
        }
        background.SetParent(Object, keepWorld: false);
        background.Transform.LocalScale = System.Numerics.Vector3.One;
        background.Transform.LocalPosition = new(0, IngameCamera.GetPosOffset(withCamera: false), 0);
    }

    private static void Attach(Component part) => part.Object.SetParent(Instance.Object);
}
