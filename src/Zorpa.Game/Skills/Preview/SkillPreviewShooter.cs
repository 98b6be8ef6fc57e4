/*
 * Plays a preview from its script, where a stage would wait for a finger. OnReadyToStart loads the
 * material that the later phases read, so it has to come first. Those phases hand their list to
 * DoCycleAction or DoSkillAction, which run the steps as one routine and end the cycle after the
 * last of them. Until that happens the phase stays open, so a slow step holds up the whole turn.
 */
using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>Nobody touches it: it does what the preview's steps say, phase by phase.</summary>
public class SkillPreviewShooter : Shooter
{
    /// <summary>
    /// Null until OnReadyToStart has loaded it; no other phase may run before that.
    /// </summary>
    private SkillPreviewMaterial _previewMaterial = null!;

    public override void OnReadyToStart()
    {
        _previewMaterial = QuentaResources.SkillPreviewMaterial(Game.Character.GetId()) ?? throw new InvalidOperationException(
            "Nobody tells what happens in previews; add skill_preview_material_01 to content/materials/character/skillpreviewmaterial.");
        TurnOffTouch();
        BringNextShootingBubbleImmediately();
        // Steps keep what they know between runs, so they are reset before the first one acts. A
        // step that stands in several lists is reset once for each place, so Init must bear being
        // repeated.
        foreach (var step in _previewMaterial.GameSteps) step.Init();
        // These start side by side, and nobody waits for them: the phase ends right after, even if
        // one of them is still running.
        foreach (var step in _previewMaterial.ReadyToGameStart) Util.Run(step.DoAction(Game.Character));
        EndMyCycle();
    }

    public override void OnGameStart()
    {
        InitCountObj();
        DoCycleAction(_previewMaterial.GameStart);
    }

    public override void OnReady() => DoCycleAction(_previewMaterial.Ready);

    public override void OnWaitForFire()
    {
        UIManager.ShowUI<CharacterSkillGauge>()?.AppearGauge();
        DoCycleAction(_previewMaterial.WaitForFire);
    }

    public override void OnFire() => DoCycleAction(_previewMaterial.Fire);

    public override void OnArriveBubble() => DoCycleAction(_previewMaterial.ArriveBubble);

    public override void OnPop() => DoCycleAction(_previewMaterial.Pop);

    public override void OnPostPop() => DoCycleAction(_previewMaterial.PostPop);

    public override void OnCheckSkill() => DoCycleAction(_previewMaterial.CheckSkill);

    public override void OnReadyToNextTurn() => DoCycleAction(_previewMaterial.ReadyToNextTurn);

    public override void OnEndTurn() => DoCycleAction(_previewMaterial.EndTurn);

    public override void OnReadyForSkill()
    {
        UIManager.GetUI<CharacterSkillGauge>()?.DisappearGauge();
        DoSkillAction(_previewMaterial.ReadyForSkill);
    }

    public override void OnUseSkill() => DoSkillAction(_previewMaterial.UseSkill);

    public override void OnPopSkill() => DoSkillAction(_previewMaterial.PopSkill);

    public override void OnPostPopSkill() => DoSkillAction(_previewMaterial.PostPopSkill);

    public override void OnEndSkill() => DoSkillAction(_previewMaterial.EndSkill);

    /// <summary>
    /// Whatever number is asked for, there are balls enough, so a script can throw as often as it
    /// likes.
    /// </summary>
    protected override bool HasBalls(int number) => true;

    protected override void InitCountObj() => ShowUnlimited();

    protected override void BuildShooterUI()
    {
        base.BuildShooterUI();
        Raise(UIManager.GetUI<InGameBubbleArea>());
        Raise(UIManager.PreAddUI<CharacterSkillGauge>());
        Raise(UIManager.PreAddUI<InGameInputGauge>());
        UIManager.CloseUI<InGameBubbleCount>();
        UIManager.CloseUI<InGameSolvaneRecord>();
    }

    /// <summary>The visitor stands higher than in a stage, above the words, and what belongs to it lies where it does there.</summary>
    private static void Raise(BaseUI? screen)
    {
        // A screen that is missing, or has no area or no parent, is left where it is.
        if (screen?.Object is not { Area: { } area, Parent: { } canvas }) return;
        var height = IngameCamera.GetPosOffset(withCamera: false) + Camera.Main!.Size;
        // The height is in units of the world, while the anchor counts in those of the canvas,
        // hence the division: a height of 12 at a scale of 0.01 gives 1200.
        area.AnchoredPosition = new Vector2(0, height / canvas.Transform.LocalScale.Y);
    }

    /// <summary>
    /// An empty list ends the cycle too, so a phase without steps doesn't stall the preview.
    /// </summary>
    private void DoCycleAction(List<SkillPreviewComponent> steps) => Util.Run(Do(steps), EndMyCycle);

    private void DoSkillAction(List<SkillPreviewComponent> steps) => Util.Run(Do(steps), EndSkillCycle);

    private static IEnumerator Do(List<SkillPreviewComponent> steps)
    {
        // Handing out the step's own routine makes the next step wait until this one is through.
        foreach (var step in steps) yield return step.DoAction(Game.Character);
    }
}
