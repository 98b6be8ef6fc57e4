using System.Numerics;

namespace Zorpa;

public partial class Cell
{
    /// <summary>The board of a preview. Only the steps of the preview let something pop, and nothing takes long.</summary>
    public class SkillPreviewCellGrid : CellGrid
    {
        private const float Speed = 99999;

        private static readonly Vector3 Place = new(0, 1.34f, 0);

        public override void ArrangeWithOutCycle() { }

        public override void ReserveBubbleByReserveType() => ReserveBubble();

        public override void ArrangeCenterPosition() => Transform.LocalPosition = Place;

        /// <summary>Each way gets another bubble like the one that lay at its end.</summary>
        public override void ReserveBubble()
        {
            foreach (var path in _movePathFromBuilderList) path[^1].ReserveBubble(CopyOf(path[0]), path[0]);
        }

        public override float GetMoveSpeed(float currentTime) => Speed;

        public override List<List<Bubble?>> GetPopListListByChangeCellList() => [];

        private static Bubble CopyOf(Cell cell) => cell is { BubbleType: BubbleType.Normal, BubbleID: null }
            ? Game.BubbleFactory.BuildRandomBubble()
            : Game.BubbleFactory.BuildBubble(cell.BubbleID, cell.BubbleType, null);
    }
}
