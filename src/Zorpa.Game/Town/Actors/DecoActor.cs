/*
 * Lets a placed decoration answer the finger and the story of the town. A touch brings up the
 * balloon for a moment, a click plays the tap, and a hold runs through HeldActor, which asks
 * CanBeHeld, calls OnHoldBegins and in the end Select. Init switches off what the inventory
 * doesn't list as placed, and Disappear does the same after its animation. What the decoration is
 * comes from the master data, what the player did with it from the inventory, both found by Id.
 */
using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>Something that the player has placed in the town.</summary>
public partial class DecoActor : HeldActor
{
    private const string DiscoverAnimationName = "Discover";
    private const string DisappearAnimationName = "Disappear";
    private const string TapAnimationName = "Tap";
    private const string SelectAnimationName = "Select";
    private const string OpenSound = "deco_edit_open";

    protected const string AppearAnimationName = "Appear";
    protected const string DiscoverSound = "deco_obj_discover";

    /// <summary>Somebody who wants to come here is held over it.</summary>
    private bool _onMissionDrag;

    public string? SpotType => SpotData?.SpotType;

    /// <summary>Its visitors ask for nothing here any more.</summary>
    public bool IsClosed => AppDirector.Player!.Inventory.GetDeco(Id) is not { Closed: false };

    /// <summary>
    /// Looked up anew at each access, and null for an unknown Id; SpotData and SpotType are then
    /// null as well.
    /// </summary>
    protected DecoData? Data => MasterData.GetDeco(Id);
    protected SpotData? SpotData => Data is { } deco ? MasterData.GetSpot(deco.Spot_Id) : null;

    protected override bool CanBeHeld => CheckCondition() && TownGates.Current.CanHold(this);

    protected override Vector3 HoldPosition => TouchPosition;

    /// <summary>Only what is placed is seen.</summary>
    public override void Init()
    {
        base.Init();
        Spot = Object.FindAbove<SpotActor>();
        if (AppDirector.Player!.Inventory.GetDeco(Id) is not { Status: true }) Deactive();
    }

    /// <summary>Whether the player has come far enough for it.</summary>
    public bool CheckCondition() => Data is { } deco && AppDirector.Player!.MaxStageNo >= deco.Stage_No;

    /// <summary>Comes new into the town.</summary>
    public virtual IEnumerator Discover()
    {
        SoundManager.PlaySfx(DiscoverSound);
        yield return Perform(DiscoverAnimationName);
    }

    public override IEnumerator Appear()
    {
        SoundManager.PlaySfx(DiscoverSound);
        yield return Perform(AppearAnimationName);
    }

    public override IEnumerator Disappear()
    {
        yield return Perform(DisappearAnimationName);
        // Only after the animation has ended, or nobody would see it.
        Deactive();
    }

    public void OnDragEnterDecoMission()
    {
        // Entering counts once until the exit, so repeated calls don't start the animation over.
        if (_onMissionDrag) return;
        _onMissionDrag = true;
        PlayAnimation(SelectAnimationName);
    }

    public void OnDragExitDecoMission()
    {
        if (!_onMissionDrag) return;
        _onMissionDrag = false;
        PlayAnimation(DefaultAnimationName);
    }

    protected override void OnTouchDown()
    {
        if (TownGates.Current.AreBalloonsAwake) ShowSpotBalloon(autoCollect: true);
    }

    protected override void OnClick()
    {
        // The sleeping town swallows the click, animation and sound alike.
        if (!TownGates.AreThingsAwake) return;
        Run(Perform(TapAnimationName));
        if (Data is not null) SoundManager.PlaySfx(Id);
    }

    /// <summary>
    /// The balloon makes room for the gauge that fills while the finger stays down.
    /// </summary>
    protected override void OnHoldBegins() => CollectDecoBalloon();

    protected override void Select()
    {
        // The base closes all screens, so the editor may only be shown after it; the other way
        // round it would be closed again at once.
        base.Select();
        SoundManager.PlaySfx(OpenSound);
        var editor = UIManager.ShowUI<HomeDecoEdit>();
        if (SpotData is { } spot) editor?.SetSpotType(spot.SpotType, spot.Id, Id);
    }
}
