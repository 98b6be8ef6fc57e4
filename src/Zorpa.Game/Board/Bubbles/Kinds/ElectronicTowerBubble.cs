using System.Numerics;

namespace Zorpa;

/// <summary>
/// A tower that fires every other turn. Nothing can be shot where its beam lies. Its value is read digit by digit: 302 fires
/// in direction 3 over 2 cells, from the second turn on; 10302 does so from the first.
/// </summary>
public class ElectronicTowerBubble : Bubble
{
    private const string TOWER_FX_PATH = "ElectronicTowerFX";
    private const string Loop = "OnLoop";

    /// <summary>Seconds until the beam is seen. Its cells are blocked at once.</summary>
    private const float WakingTime = 0.3f;

    /// <summary>Stays upright while the tower itself points along its beam.</summary>
    [Authored] private BaseAnimatingSprite _towerBack = null!;

    /// <summary>Where the beam leaves the tower.</summary>
    [Authored] private SceneObject _beamSprite = null!;

    private readonly List<ElectronicTowerEffect> _laserList = [];
    private readonly List<Pos3> _blocked = [];
    private int _currentTurn;
    private bool _isOn;

    private int DirectionIndex => Value % 1000 / 100;

    private Pos3 Step => Pos3Helper.NeiborPos3List[DirectionIndex];

    /// <summary>It is drawn pointing down.</summary>
    private float Angle => DirectionIndex * 60 - 180;

    private int Range => Value % 10;

    private bool IsItsTurn => (_currentTurn % 2 == 0) == (Value / 10000 == 0);

    public static bool HasDirection(int value) => value >= 0 && value % 1000 / 100 < Pos3Helper.NEIBOR_COUNT;

    public override void CopyModel(BubbleModelData data)
    {
        base.CopyModel(data with { Life = 1 });
        _currentTurn = 1;
    }

    public override void Active()
    {
        base.Active();
        Transform.LocalAngle = Angle;
        _towerBack.Transform.Rotation = Quaternion.Identity;
    }

    public override void DoReady()
    {
        base.DoReady();
        if (IsItsTurn && !_isOn) ShowFx();
    }

    /// <summary>Wheels may take it elsewhere.</summary>
    public override void PreDoReadyToNext() => HideFx(playAnim: true);

    /// <summary>The turn that decides a stage leaves the cells as they are, and the player may go on after it.</summary>
    public override void DoEndTurn()
    {
        HideFx(playAnim: true);
        base.DoEndTurn();
        _currentTurn++;
    }

    public override void RemoveSelfWithoutMissionUpdate(float seconds)
    {
        HideFx(playAnim: false);
        base.RemoveSelfWithoutMissionUpdate(seconds);
    }

    public override void PlayAnimation(string name)
    {
        base.PlayAnimation(name);
        _towerBack.PlayAnimation(_isOn && name == BubbleAnimation.Default(Life) ? Loop : name);
    }

    public override void PlayPopSound() => SoundManager.PlaySfx("bubble_electower_pop");

    /// <summary>What is raised above a cover leaves its beam below.</summary>
    public override void PullUpToHigherLayer()
    {
        base.PullUpToHigherLayer();
        SetBeam(isShown: false);
    }

    public override void RestoreHigherOrder()
    {
        base.RestoreHigherOrder();
        SetBeam(_isOn);
    }

    /// <summary>Shows the beam above the cover of a tutorial.</summary>
    public void PullUpEffect()
    {
        SetBeam(_isOn);
        foreach (var part in _laserList) part.SetSort(SortingLayer.TUTORIAL_BUBBLE);
    }

    public void RestoreEffect()
    {
        foreach (var part in _laserList) part.SetSort(SortingLayer.EFFECT);
    }

    private void ShowFx()
    {
        _isOn = true;
        for (var i = 1; i <= Range; i++) _blocked.Add(Pos3 + Step * i);
        Block();
        PlayAnimation("OnStart");
        SoundManager.PlaySfx("bubble_electower_on");
        DelayedAction(Fire, WakingTime);
    }

    private void Fire()
    {
        if (!_isOn) return;
        for (var i = 0; i < Range; i++) _laserList.Add(MakePart(i));
        _beamSprite.IsActive = true;
        PlayAnimation(Loop);
    }

    private void HideFx(bool playAnim)
    {
        if (!_isOn) return;
        _isOn = false;
        foreach (var part in _laserList) part.Object.Destroy();
        _laserList.Clear();
        _beamSprite.IsActive = false;
        Unblock();
        if (!playAnim) return;
        PlayAnimation("OnEnd");
        SoundManager.PlaySfx("bubble_electower_off");
    }

    /// <summary>Each reaches from its cell over the next one.</summary>
    private ElectronicTowerEffect MakePart(int index)
    {
        var part = (ElectronicTowerEffect)QuentaResources.SpecialBubbleAnimatingSprite($"{BubbleType}", TOWER_FX_PATH)!;
        part.Object.SetParent(Game.Grid.Object, keepWorld: false);
        part.Transform.LocalPosition = (Pos3 + Step * index).ToVector3();
        part.Transform.LocalAngle = Angle;
        part.PlayAnimation(index == Range - 1 ? "OnEnd" : $"On{RandomHelper.Random(1, 4)}");
        return part;
    }

    private void SetBeam(bool isShown)
    {
        foreach (var part in _laserList) part.Object.IsActive = isShown;
        _beamSprite.IsActive = isShown;
    }

    private void Block()
    {
        foreach (var place in _blocked) Game.Grid.AddShootBlockPosition(place);
    }

    private void Unblock()
    {
        foreach (var place in _blocked) Game.Grid.RemoveShootBlockPosition(place);
        _blocked.Clear();
        // Beams may cross.
        foreach (var tower in Game.Grid.AllBubbles.OfType<ElectronicTowerBubble>()) tower.Block();
    }
}
