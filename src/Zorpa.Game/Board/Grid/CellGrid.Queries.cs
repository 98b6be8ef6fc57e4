namespace Zorpa;

public partial class Cell
{
    // Where skills, items and bombs strike. The order of the cells is the order in which they are struck.
    public partial class CellGrid
    {
        /// <summary>The line through a cell; through no cell there is none.</summary>
        public IEnumerable<Cell> LineOf(Cell? centerCell, Pos3Direction direction) => centerCell.Exists() ? LineOf(centerCell.Pos3, direction) : [];

        public IEnumerable<Cell> LineOf(Pos3 pos3, Pos3Direction direction)
        {
            var line = pos3.LineAlong(direction);
            return CellMap.Values.Where(cell => cell.Pos3.LineAlong(direction) == line);
        }

        /// <summary>So many cells above that one; those that the board has, in its order.</summary>
        public List<Cell> PickUpCells(Pos3 pos3, int count) =>
            [.. LineOf(GetCell(pos3), Pos3Direction.X).Where(cell => cell.Pos3.z > pos3.z && cell.Pos3.z <= pos3.z + count)];

        public List<Cell> PickLeftUpCells(Pos3 pos3, int count) =>
            [.. LineOf(GetCell(pos3), Pos3Direction.Y).Where(cell => cell.Pos3.z > pos3.z && cell.Pos3.z <= pos3.z + count)];

        public List<Cell> PickRightUpCells(Pos3 pos3, int count) =>
            [.. LineOf(GetCell(pos3), Pos3Direction.Z).Where(cell => cell.Pos3.x > pos3.x && cell.Pos3.x <= pos3.x + count)];

        public Ring NeighborCellsWithDistance(Pos3 pos3, int distance) => CellsOnRing(GetCell(pos3), distance);

        public IEnumerable<Cell> NeighborCellsWithinRange(Pos3 pos3, int radius) => NeighborCellsWithinRange(GetCell(pos3), radius);

        /// <summary>Ring by ring, without the centre; for radius 0 the centre alone.</summary>
        public IEnumerable<Cell> NeighborCellsWithinRange(Cell? centerCell, int radius)
        {
            for (var ring = Math.Min(radius, 1); ring <= radius; ring++)
            {
                foreach (var cell in CellsOnRing(centerCell, ring)) yield return cell;
            }
        }

        public IEnumerable<Cell> CellsOfColor(BubbleID? hash) =>
            CellMap.Values.Where(cell => cell.Bubble is { BubbleType: BubbleType.Normal } && cell.BubbleID == hash);

        /// <summary>
        /// The row of a place, which wavers between two half lines: first the place itself, then outwards, left before right.
        /// It ends when both sides have left the columns of the range.
        /// </summary>
        public IEnumerable<Cell> ZigzagLineOf(Pos3 startPos, int range)
        {
            if (GetCell(startPos) is { } start) yield return start;
            var (left, right) = (startPos, startPos);
            do
            {
                var isUp = (left.x & 1) == 0;
                left += isUp ? Pos3.LeftUp : Pos3.LeftDown;
                right += isUp ? Pos3.RightUp : Pos3.RightDown;
                if (GetCell(left) is { } onLeft) yield return onLeft;
                if (GetCell(right) is { } onRight) yield return onRight;
            }
            while (left.x > -range || right.x < range);
        }

        /// <summary>For Normal, an empty entry for every empty cell.</summary>
        public List<Bubble?> GetBubbleByType(BubbleType type) => [.. CellMap.Values.Where(cell => cell.BubbleType == type).Select(cell => cell.Bubble)];

        public List<Bubble> GetSpecialBombs() => [.. CellMap.Values.Where(cell => cell.BubbleType.IsSpecialBomb()).Select(cell => cell.Bubble!)];

        /// <summary>The objects of a kind that lie uppermost somewhere.</summary>
        public List<BaseOnCellObject> GetOnCellObjectByType(OnCellObjectType type) =>
            [.. CellMap.Values.Select(cell => cell.TopObject).OfType<BaseOnCellObject>().Where(thing => thing.Type == type).Distinct()];

        /// <summary>The objects of a kind, also where they are covered.</summary>
        public List<BaseOnCellObject> GetOnCellObjectByTypeIgnoreDepth(OnCellObjectType type) =>
            [.. CellMap.Values.Select(cell => cell.GetOnCellObject(type)).OfType<BaseOnCellObject>().Distinct()];

        public List<Cell> GetAllObjectAttachedCells(OnCellObjectType objectType) => [.. CellMap.Values.Where(cell => cell.HasOnCellObject(objectType))];

        public List<BaseOnCellObject> GetAllOnCellObject(OnCellObjectType objectType) => AllOnCellObjects.FindAll(thing => thing.Type == objectType);

        /// <summary>So many steps down, and so many up, by turns.</summary>
        public static List<Pos3> GetVerticalCells(int maxRandom)
        {
            List<Pos3> places = [Pos3.Zero];
            for (var i = 1; i <= maxRandom; i++) places.AddRange(Pos3.Down * i, Pos3.Up * i);
            return places;
        }

        /// <summary>The row through zero, right and left by turns.</summary>
        public static List<Pos3> GetHorizontalCells(int maxRandom)
        {
            List<Pos3> places = [Pos3.Zero];
            for (var i = 1; i <= maxRandom; i++) places.AddRange(new Pos3(i, -(i + 1) / 2), new Pos3(-i, i / 2));
            return places;
        }

        /// <summary>The places at one distance from zero, counter-clockwise from the top.</summary>
        public static List<Pos3> RingPosList(int radius)
        {
            if (radius == 0) return [Pos3.Zero];
            List<Pos3> places = [];
            var place = Pos3.Up * radius;
            for (var i = 0; i < radius * Pos3Helper.NEIBOR_COUNT; i++)
            {
                places.Add(place);
                place += Pos3Helper.NeiborPos3List[(i / radius + 2) % Pos3Helper.NEIBOR_COUNT];
            }
            return places;
        }
    }
}
