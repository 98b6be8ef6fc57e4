/*
 * Shows the selected visitor with its name, grade, level, growth and skill, and lets the player
 * turn it or take it along. Invalidate_Info redraws all of this from CurrentSelectedCharId, so it
 * has to run for a new selection to be seen. On the way GenerateCharacter puts the figure into the
 * holder, and PlayGaugeUp runs on over several frames if the visitor has grown. Both delayed
 * routines are kept in fields, so that the next redraw can stop them.
 */
using System.Collections;
using System.Numerics;

namespace Zorpa;

// Who is selected: the visitor itself, and what it can do.
public sealed partial class HomeCharacterList
{
    private const float GAUGE_UP_TIME = 0.5f;
    private const float GAUGE_FX_TIME = 1;

    /// <summary>Degrees for each reference pixel that a finger goes.</summary>
    private const float ROTATION_SPEED = 1;

    /// <summary>So long it is glad to come along.</summary>
    private const float JoyTime = 2;

    [Authored] private CharacterHolder _characterHolder = null!;
    [Authored] private SceneObject _joyFx = null!;
    [Authored] private HomeCharacterDrag _drag = null!;
    [Authored] private Button _select = null!;
    [Authored] private SceneObject _chosen = null!;
    [Authored] private Text _nameTxt = null!;
    [Authored] private Image _grade = null!;
    [Authored] private Text _level = null!;
    [Authored] private Slider _gauge = null!;
    [Authored] private Text _gaugeText = null!;
    [Authored] private SceneObject _gaugeFx = null!;
    [Authored] private Text _skillDescription = null!;
    [Authored] private Text _skillCondition = null!;

    private Routine? _gaugeUpCycle;
    private Routine? _joy;

    /// <summary>
    /// An id without a character counts as not owned.
    /// </summary>
    public bool IsHave => CurrentCharacter is { IsHave: true };

    /// <summary>It comes along into stages.</summary>
    public bool IsUse => CurrentSelectedCharId == CharacterManager.InGameCharacterId;

    public Character? CurrentCharacter => CharacterManager.GetCharacter(CurrentSelectedCharId);

    public CharacterData? CurrentCharacterData => MasterData.GetCharacter(CurrentSelectedCharId);

    /// <summary>Takes it along, once the server has agreed.</summary>
    public void OnClickSelect()
    {
        SoundManager.PlaySfx("ui_click_select");
        _sortBox.CloseBox();
        CharacterManager.ChangeInGameCharacter(CurrentSelectedCharId, () =>
        {
            // Both redraws come before the tap, because Invalidate_Info shows the figure again,
            // switches the joy effect off and starts the usual loop, which would otherwise undo
            // what follows.
            RenewContentView();
            Invalidate_Info();
            if (_characterHolder.Character is not { } visitor) return;
            visitor.StopAnimationLoop();
            visitor.PlayAnimation("Tap");
            _joyFx.IsActive = true;
            _joy = DelayedAction(() => visitor.PlayAnimationLoop(waitsForCurrent: true), JoyTime);
        });
    }

    /// <summary>A finger turns who is selected.</summary>
    public void OnDrag(float offset)
    {
        // A drag of 30 to the right turns the visitor by -30 degrees around the upright axis. The
        // turns add up until GenerateCharacter sets the rotation back.
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(-offset * ROTATION_SPEED));
        if (IsHave) _characterHolder.Transform.LocalRotation *= turn;
    }

    private void Init_Info()
    {
        _drag.Dragged = OnDrag;
        _select.Clicked += OnClickSelect;
    }

    private void Invalidate_Info()
    {
        // A visitor the player doesn't have gets neither the button nor the mark.
        _select.Object.IsActive = IsHave && !IsUse;
        _chosen.IsActive = IsHave && IsUse;
        GenerateCharacter();

        var data = CurrentCharacterData;
        _nameTxt.Value = data?.Name ?? "";
        _grade.Sprite = data is null ? null : QuentaResources.GradeThumbnail(data.GetGradeKey());
        // Without a character the level counts as 0.
        var (level, highest) = (CurrentCharacter?.Level ?? 0, MasterData.GetMaxLevel(CurrentSelectedCharId));
        _level.Value = level == highest ? "MAX" : $"LV {level}<color=#FFFFFF>/{highest}</color>";

        // Stopped before the gauge is set, or the old growth would write over it in a later frame.
        _gaugeUpCycle?.Stop();
        SetGauge(IsHave ? CurrentCharacter!.ExpRatio : 0);
        if (CurrentCharacter is { IsHave: true, HasBefore: true } grown) _gaugeUpCycle = Run(PlayGaugeUp(grown));
    }

    private void GenerateCharacter()
    {
        // A joy still waiting would start the loop on a visitor that may no longer be the selected
        // one.
        _joy?.Stop();
        _joyFx.IsActive = false;
        _characterHolder.Show(CurrentSelectedCharId);
        _characterHolder.Transform.LocalRotation = Quaternion.Identity;
        if (_characterHolder.Character is not { } visitor) return;
        visitor.HideShadow();
        if (IsHave) visitor.PlayAnimationLoop(waitsForCurrent: false);
        else visitor.SetNoHaveCharacter();
        var skill = visitor.Object.Need<InGameCharacter>();
        (_skillDescription.Value, _skillCondition.Value) = (skill.GetSkillDescription(), skill.GetSkillCondition());
    }

    /// <summary>It has grown since the player saw it last.</summary>
    private IEnumerator PlayGaugeUp(Character character)
    {
        var (before, now) = (character.GetBeforeAmount(), character.Amount);
        _gaugeFx.IsActive = true;
        try
        {
            for (var time = 0f; time < GAUGE_FX_TIME; time += Clock.StepSeconds)
            {
                // The bar fills in half of the time the effect lasts: after 0.25 seconds it is
                // halfway from before to now, and from 0.5 on the share is held at 1 until the
                // effect ends. The amount is what grows evenly, and RatioAt turns it into a share
                // of the gauge.
                SetGauge(character.RatioAt(float.Lerp(before, now, MathF.Min(1, time / GAUGE_UP_TIME))));
                yield return null;
            }
        }
        finally
        {
            _gaugeFx.IsActive = false;
        }
    }

    /// <summary>
    /// Takes a share from 0 to 1, so 0.456 reads 46%.
    /// </summary>
    private void SetGauge(float share) => (_gauge.Value, _gaugeText.Value) = (share, $"{share * 100:0}%");
}
