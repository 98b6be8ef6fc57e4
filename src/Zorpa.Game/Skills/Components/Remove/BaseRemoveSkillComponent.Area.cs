namespace Zorpa;

// Skills that strike within a shape show it from their start until their cells are let go.
public abstract partial class BaseRemoveSkillComponent
{
    private const string CELL_AREA_FX_PREFAB_NAME = "CellSelect_Area";
    private const string CELL_AREA_FX_DISAPPEAR_ANIM_NAME = "Disappear";
    private const float CELL_AREA_DISAPPEAR_TIME = 0.1f;

    private readonly List<EffectIdentifier> _cellAreaFx = [];

    public override void OnEndSkillMotion(ISkillCaster caster) => UnSelectCellArea();

    /// <summary>Also where there is no cell.</summary>
    protected void SelectCellArea(List<Pos3> positions)
    {
        UnSelectCellArea();
        foreach (var position in positions)
        {
            var marker = EffectFactory.Instance.InstantiateEffect(CELL_AREA_FX_PREFAB_NAME);
            marker.SetPosition(Game.Grid.PlaceOf(position));
            marker.Simulate();
            _cellAreaFx.Add(marker);
        }
    }

    /// <summary>Each marker is forgotten as soon as it begins to go, so it goes back once.</summary>
    protected void UnSelectCellArea()
    {
        if (_cellAreaFx.Count == 0) return;
        List<EffectIdentifier> markers = [.. _cellAreaFx];
        _cellAreaFx.Clear();
        foreach (var marker in markers) marker.Object.Find<Animator>()?.Play(CELL_AREA_FX_DISAPPEAR_ANIM_NAME);
        Util.DelayedAction(() => markers.ForEach(EffectFactory.Instance.Collect), CELL_AREA_DISAPPEAR_TIME);
    }

    /// <summary>The cells are about to be let go.</summary>
    private void Release(bool isShaking = false) => Util.DelayedAction(() =>
    {
        UnSelectCellArea();
        if (isShaking) Move.Shake(CameraShakeDuration, CameraShakeRange, Game.Grid.Object);
    }, ReleaseCellTime - CELL_AREA_DISAPPEAR_TIME);
}
