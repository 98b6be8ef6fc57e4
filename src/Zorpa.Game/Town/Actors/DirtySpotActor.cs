using System.Collections;

namespace Zorpa;

/// <summary>A sleepy heap on a spot. Won stages wake it bit by bit.</summary>
public sealed class DirtySpotActor : MyTownActor, IHighlight
{
    private const string APPEAR_ANIMATION_CLIP = "Appear";
    private const string TAP_TEMPLATE_NAME = "Home_DecoTap";
    private const string POP_ANIMATION_CLIP = "Pop";
    private const string TOUCH_ANIMATION_CLIP = "Touch";
    private const string TapAnimation = "Tap";
    private const string IdleAnimation = "Idle";
    private const int TouchAnimations = 3;

    /// <summary>Parts of its drawing, of which one is seen.</summary>
    [Authored] private List<string> _faceList = [];

    /// <summary>Parts that aren't seen in the dark.</summary>
    [Authored] private List<string> _effectObjectList = [];

    /// <summary>Where a hand asks for a tap.</summary>
    [Authored] private SceneObject _tapHolder = null!;

    private SpotActor _spotActor = null!;
    private bool _isWaitingTap;

    /// <summary>How many stages still have to hit it.</summary>
    public int State { get; private set; }

    private bool IsAsleep => HomeTownManager.GetActor<ZoneActor>(_spotActor.Data?.Zone_Id) is { IsLock: true };

    public void Init(SpotActor spotActor, int life)
    {
        _animator = Object.Find<Animator>(withInactive: true);
        (_spotActor, State) = (spotActor, life);
        Active();
        var face = RandomHelper.Random(0, _faceList.Count);
        for (var i = 0; i < _faceList.Count; i++) Part(_faceList[i]).IsActive = i == face;
        PlayDefaultAnimation();
    }

    /// <summary>They don't all breathe as one.</summary>
    public override void PlayDefaultAnimation()
    {
        if (State > 0) PlayAnimation(IdleAnimation, RandomHelper.Random(0, 1f));
        else if (!IsCurrentAnimationName(DefaultAnimationName)) PlayAnimation(DefaultAnimationName);
    }

    /// <summary>It comes up out of the ground, and sleeps on.</summary>
    public override IEnumerator Appear() => Perform(APPEAR_ANIMATION_CLIP);

    /// <summary>Trembles until the player taps it, and loses a life. It stays above the dark until that is gone.</summary>
    public override IEnumerator PlayCinematic()
    {
        _spotActor.PutUpToTutorialLayer();
        PlayAnimation(TapAnimation);
        uint sound = 0;
        SoundManager.PlaySfx("deco_boss_tap_loop", id => sound = id);
        try
        {
            yield return Run(WaitForTap());
            SoundManager.PlaySfx("deco_boss_disappear");
            yield return Run(ChangeState(State - 1));
        }
        finally
        {
            Host.Sounds.Stop(sound);
            _spotActor.RevertLayer();
        }
        if (State > 0) yield return Run(Appear());
        else Deactive();
    }

    public void HighlightOn(string targetId) => ShowEffects(true);

    public void HighlightOff() => ShowEffects(false);

    public void HighlightEnd() => ShowEffects(true);

    protected override void OnClick()
    {
        if (_isWaitingTap) _isWaitingTap = false;
        else if (TownGates.AreThingsAwake && !IsAsleep) Run(Perform($"{TOUCH_ANIMATION_CLIP}{RandomHelper.Random(1, TouchAnimations + 1)}"));
    }

    /// <summary>The town lies in the dark but for the heap.</summary>
    private IEnumerator WaitForTap()
    {
        _isWaitingTap = true;
        UIManager.ShowUI<HomeDimmed>();
        var hand = QuentaResources.HomeInstance("Spot", TAP_TEMPLATE_NAME);
        hand?.SetParent(_tapHolder, keepWorld: false);
        uint sound = 0;
        SoundManager.PlaySfx("deco_tap_loop", id => sound = id);
        try
        {
            while (_isWaitingTap) yield return null;
        }
        finally
        {
            Host.Sounds.Stop(sound);
            UIManager.CloseUI<HomeDimmed>();
            hand?.DestroyNow();
        }
    }

    private IEnumerator ChangeState(int life)
    {
        yield return _animator!.PlayAndWait(POP_ANIMATION_CLIP);
        State = life;
    }

    private void ShowEffects(bool areSeen)
    {
        foreach (var effect in _effectObjectList) Part(effect).IsActive = areSeen;
    }

    private SceneObject Part(string name) => Object.FindNamed(name, withInactive: true)
        ?? throw new InvalidOperationException($"{Object.Path} has no part \"{name}\"; draw one, or don't name it in its template.");
}
