using System.Numerics;

namespace Zorpa;

/// <summary>
/// A visitor as it is seen, in the town, in a stage and on screens. Whoever takes one from <see cref="CharacterManager"/>
/// sets it up for its place with one of the Init operations.
/// </summary>
public sealed partial class CharacterBody : Base3DModel
{
    private const float BALLOON_ADD_SIZE = 2;
    private const string WalkAnimation = "Walk";

    private TouchCapsule _collider = null!;
    private (Vector2 Offset, Vector2 Size) _authoredCollider;
    private SortingGroup? _figure;
    private Blink? _blink;

    [Authored] private float _homeScale = 1;
    [Authored] private float _uiScale = 1;
    [Authored] private float _ingameScale = 1;
    [Authored] private float _skillScale = 1;

    /// <summary>Units a second in the town, so that its feet don't slide.</summary>
    public float MoveSpeed => _animator.Exists() ? _animator.PaceOf(WalkAnimation) * _homeScale : 0;

    /// <summary>In lower case, as the tables write it.</summary>
    public string CharacterId { get; private set; } = "";

    public CharacterSetType SetType { get; set; }

    /// <summary>It shows its skill in a preview, at its highest level.</summary>
    public bool IsPreview { get; private set; }

    /// <summary>Null for a character that the tables don't know.</summary>
    public CharacterData? CharacterData => MasterData.GetCharacter(CharacterId);

    /// <summary>Null for a character that the player doesn't have.</summary>
    public Character? CharacterInfo => CharacterManager.GetCharacter(CharacterId);

    /// <summary>What clips move.</summary>
    public Transform ModelTran => _animator.Exists() ? _animator.Transform : Transform;

    public float CenterHeight => _authoredCollider.Offset.Y;

    /// <summary>For the fingers of who plays; a balloon above the head can belong to it.</summary>
    public TouchCapsule CurrentCollider => _collider;

    public override void Init()
    {
        base.Init();
        _collider = Object.Get<TouchCapsule>() ?? Object.Add<TouchCapsule>();
        _authoredCollider = (_collider.Offset, _collider.Size);
        _collider.Figure = _figure = Object.Find<SortingGroup>(withInactive: true);
        _blink = Object.Find<Blink>(withInactive: true);
        FindShadow();
        var model = ModelTran.Object;
        if (!model.Get<CharacterAnimationReceiver>().Exists()) model.Add<CharacterAnimationReceiver>().Init(this);
    }

    public void ChangeCharacterId(string id) => CharacterId = id;

    public void InitInGame() => SetUp(CharacterSetType.InGame, _ingameScale, SortingLayer.INGAMEUI);

    public void InitPreview()
    {
        InitInGame();
        IsPreview = true;
    }

    public void InitUi() => SetUp(CharacterSetType.None, _uiScale, SortingLayer.ON_UI);

    public void InitSkill() => SetUp(CharacterSetType.None, _skillScale, SortingLayer.ON_UI);

    public void InitHome()
    {
        SetUp(CharacterSetType.Home, _homeScale, SortingLayer.EFFECT_2);
        ChangeShadowLayer(SortingLayer.DEFAULT, 1);
        StandIn("", 0);
        RotateShadow(ShadowRotateType.QuarterView);
    }

    /// <summary>Sizes of the holder count, its own place doesn't.</summary>
    public void SetParentHolder(SceneObject holder)
    {
        Object.SetParent(holder, keepWorld: false);
        Transform.LocalPosition = Vector3.Zero;
        SetScale(1);
    }

    /// <param name="isCentred">The holder marks its middle, and not where it stands.</param>
    public void SetParentUiHolder(SceneObject holder, bool isCentred)
    {
        Object.SetParent(holder, keepWorld: false);
        SetScale(_uiScale);
        var half = MathF.Max(_collider.Size.Y, _collider.Size.X) / 2;
        Transform.LocalPosition = isCentred ? new Vector3(0, -half * _uiScale, 0) : Vector3.Zero;
    }

    /// <summary>The top of its head, for balloons and marks.</summary>
    public Vector3 GetHudOffset() => new(0, CenterHeight + _authoredCollider.Size.Y / 2, 0);

    public void SetScale(float scale) => Transform.LocalScale = new Vector3(scale);

    /// <summary>The balloon above its head can be touched, too.</summary>
    public void SetBalloonCollider() => SetCollider(BALLOON_ADD_SIZE);

    public void SetNormalCollider() => SetCollider(0);

    public void DeActiveBalloonCollider() => _collider.IsEnabled = false;

    /// <summary>What was planned for one use never goes on in the next.</summary>
    protected override void OnDisabled()
    {
        StopAnimationLoop();
        StopFlash();
        StopSelect();
    }

    private void SetUp(CharacterSetType type, float scale, string layer)
    {
        (SetType, IsPreview) = (type, false);
        SetScale(scale);
        Transform.LocalRotation = Quaternion.Identity;
        // On screens it is a picture among others, and touches are for what it stands in.
        _collider.IsTouchable = type != CharacterSetType.None;
        ResetLook();
        SetHaveCharacter();
        ShowShadow();
        ChangeShadowLayer(layer, -1);
        RotateShadow(ShadowRotateType.FrontView);
        AttachHiddenFx();
        ChangeHiddenFxLayer(layer);
    }

    /// <param name="above">How much higher it reaches than it was made.</param>
    private void SetCollider(float above)
    {
        _collider.Offset = _authoredCollider.Offset + new Vector2(0, above / 2);
        _collider.Size = _authoredCollider.Size + new Vector2(0, above);
        _collider.IsEnabled = true;
    }
}
