namespace Zorpa;

// The scene below rests unseen. However the preview ends, that scene is as it was, and nothing is left of the preview.
public partial class SkillPreviewGame
{
    /// <summary>Seconds in which nobody can have seen anything yet.</summary>
    private const float SKILL_PREVIEW_MIN_TIME = 3;

    private double _skillPreviewStartTime;

    /// <summary>The stage below; null over the town.</summary>
    private Game? _originIngameScene;

    private readonly List<SceneObject> _hidden = [];
    private bool _coversScene;
    private Util _workBelow = null!;
    private float _timeScaleBelow;

    /// <summary>The player has seen enough.</summary>
    public void GoBack()
    {
        if (Host.Clock.GameTime < _skillPreviewStartTime + SKILL_PREVIEW_MIN_TIME) return;
        SoundManager.PlayButtonCancelDefault();
        var stage = _originIngameScene;
        Unload();
        if (stage.Exists()) ReopenIngame();
        else ReopenHome();
        UIManager.ShowUI<HomeCharacterList>()?.BeThereAtOnce();
    }

    /// <summary>Also when another scene takes the place of all.</summary>
    protected override void OnDestroyed()
    {
        if (_coversScene && !Host.IsQuitting) UncoverScene();
    }

    private static void ReopenIngame()
    {
        Instance.FollowScreen();
        Cycle.ResumeCycle();
        UIManager.GoBackInGameScene();
        Grid.ReOpenInGame();
    }

    private static void ReopenHome()
    {
        UIManager.OnLoadHome(isPreview: true);
        Home.Characters?.OnLoadHomeFromPreview();
        Home.Town?.OnLoadHomeFromPreview();
    }

    private void Unload()
    {
        if (_coversScene)
        {
            // First, while there is still a stage for whatever ends with them.
            Util.Instance.StopRoutines();
            UIManager.CloseAll();
        }
        Object.IsActive = false;
        if (Object.Scene is { } scene) Host.Scenes.Unload(scene);
    }

    private void CoverScene()
    {
        _coversScene = true;
        _skillPreviewStartTime = Host.Clock.GameTime;
        _originIngameScene = HasInstance() ? Instance : null;
        Hide(_originIngameScene?.Object ?? Host.Scenes.Find<Home>()?.Object);
        Hide(Host.MainCamera?.Object);
        Bind(this);
        _workBelow = Util.HandOver(Object);
        EffectFactory.Instance.HandOver();
        UIManager.OnLoadSkillPreview();
        _timeScaleBelow = Host.Clock.Scale;
        Host.Clock.Scale = 1;
    }

    private void UncoverScene()
    {
        foreach (var thing in _hidden.Where(thing => thing.Exists())) thing.IsActive = true;
        UnloadInstance();
        if (_originIngameScene.Exists()) Bind(_originIngameScene);
        if (_workBelow.Exists()) _workBelow.TakeOver();
        if (EffectFactory.HasInstance()) EffectFactory.Instance.TakeOver();
        CharacterManager.ClearPool();
        (IngameCamera.IsSkillPreview, IsBusy) = (false, false);
        UIManager.OnUnloadSkillPreview();
        Host.Clock.Scale = _timeScaleBelow;
    }

    private void Hide(SceneObject? thing)
    {
        if (thing is not { IsActive: true }) return;
        thing.IsActive = false;
        _hidden.Add(thing);
    }
}
