/*
 * Runs the decoration editor: spot types, the spots of the chosen type with their decorations, and
 * a preview in the town. SetSpotType takes the first selection and fills the lists; a touch on a
 * decoration then comes to OnSelectDecoListItem, which moves preview, light and camera. The
 * _selected fields are shared by all these steps, and OnPopUI restores the screen from them. The
 * OK button places or buys the previewed decoration, cancelling resets it, and closing drops
 * whatever was not agreed to. Leave and GoBack both pop a UI state, so one has to be pushed before
 * the editor opens.
 */
using System.Collections;
using System.Globalization;

namespace Zorpa;

/// <summary>
/// Where the player makes the town beautiful. What is touched in the list is seen on its place above it at once, and stays
/// there when the player agrees.
/// </summary>
[Bundleable("Home_Deco_EditList")]
public sealed partial class HomeDecoEdit : BasePopup
{
    private const string APPEAR_ANIMATION = "Default", DISAPPEAR_ANIMATION = "Disappear";

    /// <summary>Where the camera puts the chosen place.</summary>
    [Authored] private Area _actorHolder = null!;

    /// <summary>They stand at the chosen place.</summary>
    [Authored] private SceneObject _buttons = null!;

    [Authored] private Button _ok = null!;
    [Authored] private Button _cancel = null!;
    [Authored] private Button _questionMark = null!;
    [Authored] private Text _starValue = null!;
    [Authored] private HomeDecoEditSpotTypeScrollList _spotTypeScrollList = null!;
    [Authored] private HomeDecoEditHeaderScrollList _scrollSpotList = null!;

    private string _selectedSpotType = "";
    private string _selectedSpotId = "";
    private string _selectedDecoId = "";
    /// <summary>
    /// The actor that may carry a preview. It has to be reset before another one is put here, or
    /// its preview would stay in the town.
    /// </summary>
    private SpotActor? _selectedSpotActor;
    private Routine? _leaving;

    public Area ActorHolder => _actorHolder;

    /// <summary>It stands at its place in the town.</summary>
    public static bool CheckDecoIsEnabled(string decoId) => AppDirector.Player!.Inventory.GetDeco(decoId) is { Status: true };

    /// <summary>What fits on a place, as far as the player has come.</summary>
    public static List<DecoData> OpenDecos(string spotId) =>
        [.. MasterData.GetDecos(spotId).Where(deco => deco.Stage_No <= AppDirector.Player!.MaxStageNo).OrderBy(deco => deco.Order)];

    public SceneObject GetDecoButtons() => _buttons;

    /// <summary>What a lesson about the chosen place offers.</summary>
    public Area? GetFirstItemOnTutorial() =>
        (_scrollSpotList.GetElement(_scrollSpotList.SelectedRow) as HomeDecoEditHeaderItem)?.GetFirstItem();

    /// <param name="spotId">Empty for no place yet.</param>
    /// <param name="decoId">Empty for none yet.</param>
    public void SetSpotType(string spotType, string spotId, string decoId)
    {
        (_selectedSpotType, _selectedSpotId, _selectedDecoId) = (spotType, spotId, decoId);
        _selectedSpotActor = HomeTownManager.GetActor<SpotActor>(spotId);
        _spotTypeScrollList.InitSelection(spotType);
        InitSpotPanel();
        _scrollSpotList.InitSelection(spotId, decoId);
        LookAtSpot();
        if (decoId != "") Home.Tutorial?.StartTutorialOnEditingHomeDeco();
    }

    public void OnClickSpotType(string spotType)
    {
        // Only the list changes: preview, light and camera stay with the spot chosen before.
        _selectedSpotType = spotType;
        InitSpotPanel();
        // The spot of the chosen decoration comes first, and the remembered spot serves when no
        // decoration is chosen. Whoever looks at another type and comes back finds the same
        // selection.
        _scrollSpotList.InitSelection(MasterData.GetDeco(_selectedDecoId)?.Spot_Id ?? _selectedSpotId, _selectedDecoId);
    }

    /// <summary>Shows a decoration on its place.</summary>
    public void OnSelectDecoListItem(string decoId)
    {
        _selectedDecoId = decoId;
        UIManager.CloseUI<HomeCharacterSpeech>();
        if (MasterData.GetDeco(decoId) is not { } deco) return;
        var spot = HomeTownManager.GetActor<SpotActor>(deco.Spot_Id);
        // This must happen while the field still holds the old spot, since ResetPreviewActor reads
        // it. On the same spot no reset is made, and PlaceDeco follows directly.
        if (spot != _selectedSpotActor) ResetPreviewActor();
        if (!spot.Exists()) return;
        (_selectedSpotActor, _selectedSpotId, _selectedSpotType) = (spot, spot.Id, spot.SpotType);
        _scrollSpotList.InitSelection(spot.Id, decoId);
        Home.Town?.PlaceDeco(spot, decoId);
        LookAtSpot();
    }

    public void OnClickQuestionMark()
    {
        SoundManager.PlayButtonGlobalDefault();
        UIManager.ShowUI<HomeDecoEditHelp>();
    }

    /// <summary>Not before the camera has arrived.</summary>
    public override void OnClickClose()
    {
        // The second condition stops another touch during the closing animation, which would run
        // Leave twice and pop two states.
        if (Home.Camera is { IsBusy: true } || _leaving is { IsRunning: true }) return;
        SoundManager.PlayButtonCancelDefault();
        _leaving = Run(Leave());
    }

    protected override void OnInit()
    {
        _ok.Clicked += OnClickOKButton;
        _cancel.Clicked += OnClickCancelButton;
        _questionMark.Clicked += OnClickQuestionMark;
    }

    protected override void OnShow()
    {
        _spotTypeScrollList.InitScrollView([.. OpenSpotTypes()]);
        _starValue.Value = AppDirector.Player!.Wallet.Stars.ToString("#,##0", CultureInfo.CurrentCulture);
        _buttons.IsActive = false;
        Home.Characters?.HideAllHomeCharacters();
        Home.SuddenlyTutorial?.CheckAndStartTutorialOnDecoEditOpen();
        PlayAnimation(APPEAR_ANIMATION);
    }

    /// <summary>Back from the shop, for example.</summary>
    protected override void OnPopUI()
    {
        base.OnPopUI();
        // The same values go in again, but the actor is looked up anew and the spot list is
        // refilled. This doesn't bring back the preview, so a chosen decoration is selected once
        // more afterwards.
        SetSpotType(_selectedSpotType, _selectedSpotId, _selectedDecoId);
        if (_selectedDecoId != "") OnSelectDecoListItem(_selectedDecoId);
    }

    protected override void OnClose()
    {
        // This also runs after the player has agreed, because GoBack closes the editor. Switch and
        // Buy therefore change the town before they call it.
        ResetPreviewActor();
        HomeTownManager.HighlightEnd();
        HomeTownManager.HideDecoBalloons();
        _spotTypeScrollList.ResetLayoutGroup();
        _scrollSpotList.ResetLayoutGroup();
    }

    protected override void OnLateUpdate() => PlaceButtons();

    /// <summary>
    /// The limit itself is included, as in OpenDecos: a player whose highest stage is 20 sees spots
    /// of stage 20, but not of 21.
    /// </summary>
    private static bool IsReached(SpotData spot) => spot.Stage_No <= AppDirector.Player!.MaxStageNo;

    /// <summary>
    /// One spot within reach is enough for its type to appear. Landmarks are left out at any stage.
    /// </summary>
    private static IEnumerable<SpotTypeData> OpenSpotTypes() =>
        from type in MasterData.GetAllSpotType()
        where type.Id != SpotData.Landmark && MasterData.GetSpots(type.Id).Any(IsReached)
        orderby type.Order
        select type;

    /// <summary>
    /// A spot needs an actor to show the preview on and at least one open decoration, or its header
    /// would unfold to nothing.
    /// </summary>
    private void InitSpotPanel() => _scrollSpotList.InitScrollView(
    [
        .. from spot in MasterData.GetSpots(_selectedSpotType)
           where IsReached(spot) && HomeTownManager.GetActor(spot.Id).Exists() && OpenDecos(spot.Id).Count > 0
           select spot,
    ]);

    /// <summary>The chosen place stands in the light and in the middle, and is asked about when it can change.</summary>
    private void LookAtSpot()
    {
        // Hidden until the camera arrives, and left hidden when there is no spot to look at.
        _buttons.IsActive = false;
        if (_selectedSpotActor is not { } spot || !spot.Exists()) return;
        HighlightSelectedSpot(spot);
        Home.Camera?.FocusToActorOnCanvas(spot, _actorHolder, () =>
        {
            // By the time the camera arrives, another spot may be chosen or the editor closed. The
            // buttons come up for a decoration that isn't owned or lies in store, but not for one
            // that already stands in the town.
            if (spot == _selectedSpotActor && IsActive) _buttons.IsActive = _selectedDecoId != "" && !CheckDecoIsEnabled(_selectedDecoId);
        });
    }

    /// <summary>A landmark is as large as its zone.</summary>
    private static void HighlightSelectedSpot(SpotActor spot)
    {
        // A spot with a SkinDecoActor lights up its whole zone instead of itself. If no such zone
        // actor is found, the light stays as it was.
        MyTownActor? actor = spot.AttachedActor is SkinDecoActor ? HomeTownManager.GetActor<ZoneActor>(spot.Data?.Zone_Id) : spot;
        if (actor.Exists()) HomeTownManager.HighlightActors([actor]);
    }

    private void PlaceButtons()
    {
        // Called on each late update, so the buttons stay at the spot while the camera moves.
        if (!_buttons.IsActive || !_selectedSpotActor.Exists()) return;
        var place = (_selectedSpotActor.UIButtonPivot ?? _selectedSpotActor.Object).Transform.Position;
        // Only X and Y follow the spot, and the buttons keep their own depth: a spot at (3, 5, 9)
        // and buttons at Z 1 give (3, 5, 1).
        _buttons.Transform.Position = place with { Z = _buttons.Transform.Position.Z };
    }

    /// <summary>Nothing is chosen any more.</summary>
    private void ResetPreview()
    {
        ResetPreviewActor();
        _selectedDecoId = "";
        _buttons.IsActive = false;
        // The spot itself stays selected and lit, and only the decoration is let go, so that
        // another can be tried there.
        _scrollSpotList.InitSelection(_selectedSpotId, "");
        if (_selectedSpotActor.Exists()) HighlightSelectedSpot(_selectedSpotActor);
    }

    private void ResetPreviewActor()
    {
        if (_selectedSpotActor.Exists()) _selectedSpotActor.ResetPreviewActor();
    }

    private IEnumerator Leave()
    {
        _buttons.IsActive = false;
        PlayAnimation(DISAPPEAR_ANIMATION);
        // The time is that of the current animation, so the disappearing one has to be started
        // first.
        yield return Util.WaitForSeconds(GetCurrentAnimationTime());
        Home.Characters?.ShowAllHomeCharacters();
        // Read before closing, so that it is still at hand whatever closing does to this screen.
        var closed = OnClickCloseUICallback;
        UIManager.Close(this);
        closed?.Invoke();
        UIManager.PopState();
    }
}
