/*
 * Runs as a coroutine: DoAction starts GenerateBomb, which waits for SelectCells, hands the chosen
 * cells to PlayUpgrade together, and stays for DimdDelay before it reports the end. _cellInputList
 * holds what can still be chosen and _selectedCellList what has been, and each choice moves a cell
 * from the first to the second. PlayUpgradeFx then takes the cells off the second list one by one
 * as their effects end.
 */
using System.Collections;

namespace Zorpa;

/// <summary>The player plants bombs: chooses friends one by one, who then turn into them together.</summary>
public sealed class SelectPositionBomb : BaseUpgradeSkillComponent
{
    /// <summary>Seconds in which the player sees what can be chosen.</summary>
    private const float InputTime = 1.5f;

    /// <summary>A preview chooses by itself.</summary>
    private const float PreviewInterval = 0.2f;

    private readonly List<SelectUpgradeData> _selectedCellList = [];
    private readonly List<CellInputData> _cellInputList = [];

    [SkillKeyProperty] public int BombCount;

    [Authored] public BubbleType MakeBomb { get; set; }

    /// <summary>Seconds from the last choice until the skill is over.</summary>
    [Authored] public float DimdDelay { get; set; }

    public override void DoAction(ISkillCaster caster, params object?[] args) => Util.Run(GenerateBomb(caster));

    public override bool IsException(ISkillCaster caster) => GetTargets().Count == 0;

    /// <summary>It has been there since the choice, and ends now.</summary>
    protected override void PlayUpgradeFx(Cell cell)
    {
        // Nothing is found once GenerateBomb has cleared the list, which happens when
        // UpgradeFxTime outlasts DimdDelay.
        if (_selectedCellList.Find(data => data.Cell == cell) is not { } chosen) return;
        _selectedCellList.Remove(chosen);
        chosen.UpgradeFx?.SimulateNCollect(UPGRADE_FX_TIME);
        chosen.UpgradeFx?.Object.Find<Animator>()?.Play("End");
    }

    private static List<Cell> GetTargets() => GetCellListFromTypeList([BubbleType.Normal]);

    /// <summary>However it ends, the skill doesn't go on waiting for the player.</summary>
    private IEnumerator GenerateBomb(ISkillCaster caster)
    {
        // Null for any other kind of caster, which then simply gets no messages.
        var character = caster as InGameCharacter;
        try
        {
            // Leaving here still runs the finally block, so the character hears of the end even if
            // there was nothing to choose.
            if (IsException(caster)) yield break;
            yield return SelectCells(GetIntKey(caster, nameof(BombCount)), character);
            // ConvertAll makes a list of its own, so PlayUpgradeFx can remove entries from
            // _selectedCellList without disturbing the one that PlayUpgrade walks through.
            PlayUpgrade(_selectedCellList.ConvertAll(data => data.Cell), _ => MakeBomb);
            yield return Util.WaitForSeconds(DimdDelay);
        }
        finally
        {
            // Left here are the choices whose effect PlayUpgradeFx hasn't ended. Without this,
            // those effects would stay on the board.
            foreach (var data in _selectedCellList)
            {
                if (data.UpgradeFx is { } effect) EffectFactory.Instance.Collect(effect);
            }
            _selectedCellList.Clear();
            character?.SendSkillEnd();
        }
    }

    private IEnumerator SelectCells(int count, InGameCharacter? character)
    {
        var gauge = UIManager.ShowUI<InGameInputGauge>();
        try
        {
            _cellInputList.AddRange(GetTargets().Select(cell => new CellInputData(cell)));
            SoundManager.PlaySfx("skill_input_appear");
            gauge?.Appear($"item_out_{MakeBomb}".ToLowerInvariant(), count);
            UIManager.ShowUI<InGameInputEffect>()?.CloseAfter(InputTime);
            yield return Util.WaitForSeconds(InputTime);
            // Ends early when the friends run out: with a BombCount of 5 and three friends, it
            // stops after three, and the gauge is left at 2.
            while (count > 0 && _cellInputList.Count > 0)
            {
                yield return SelectCell();
                gauge?.ChangeCount(--count);
                // The list only grows during the choice, so this is true once, after the first
                // cell.
                if (_selectedCellList.Count == 1) character?.OnSelectPosition();
            }
        }
        finally
        {
            // Cells that were chosen have already been collected and taken off the list. These are
            // the ones left over, still raised and marked.
            _cellInputList.ForEach(input => input.Collect());
            _cellInputList.Clear();
            gauge?.DisAppear();
            SoundManager.PlaySfx("skill_deactivate");
        }
    }

    private IEnumerator SelectCell()
    {
        if (Game.Instance is SkillPreviewGame)
        {
            SelectCell(_cellInputList.GetRandomItem().Cell);
            yield return Util.WaitForSeconds(PreviewInterval);
        }
        else yield return Game.Shooter.SelectPositionCell(SelectCell, cell => Find(cell) is not null);
    }

    /// <summary>
    /// Called by the preview and by the shooter alike. The cell must still be in _cellInputList:
    /// the preview draws from that list, and the shooter is given Find as its condition, which also
    /// rules out choosing a cell twice.
    /// </summary>
    private void SelectCell(Cell cell)
    {
        SoundManager.PlaySfx("sk_n_bubble_select");
        // Null when the skill has no upgrade effect. The choice counts all the same.
        var effect = GenerateUpgradeFx(cell);
        effect?.Simulate();
        _selectedCellList.Add(new SelectUpgradeData(cell, effect));
        var input = Find(cell)!;
        input.Collect();
        _cellInputList.Remove(input);
    }

    private CellInputData? Find(Cell cell) => _cellInputList.Find(input => input.Cell == cell);
}
