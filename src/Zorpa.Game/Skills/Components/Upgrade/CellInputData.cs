namespace Zorpa;

/// <summary>A bubble that the player can choose: raised and marked until it is let go.</summary>
public sealed class CellInputData
{
    private readonly Bubble _bubble;
    private readonly EffectIdentifier _inputFx = EffectFactory.Instance.InstantiateEffect("CellSelect_Input");

    public CellInputData(Cell cell)
    {
        (Cell, _bubble) = (cell, cell.Bubble!);
        _bubble.SetSort(SortingLayer.ONINGAMEUI);
        _inputFx.SetPosition(cell.Transform.Position);
        _inputFx.Simulate();
    }

    public Cell Cell { get; }

    public void Collect()
    {
        _bubble.ResetSort();
        EffectFactory.Instance.Collect(_inputFx);
    }
}
