namespace Zorpa;

public partial class Cell
{
    /// <summary>
    /// The board as it would be after some moves. Only the stacks that the moves touch are copied; the real ones, their
    /// bubbles and their pictures stay as they are.
    /// </summary>
    public sealed class TrialBoard
    {
        /// <summary>Bottom first.</summary>
        private readonly Dictionary<Cell, List<Bubble>> _touched = [];

        private Bubble? _bomb;

        /// <summary>The uppermost bubble of a cell.</summary>
        public Bubble? TopOf(Cell cell) =>
            _touched.TryGetValue(cell, out var stack) ? stack.Count == 0 ? null : stack[^1] : cell.Bubble;

        /// <summary>The colour that counts for matches.</summary>
        public BubbleID? ColourOf(Cell cell)
        {
            if (_bomb.Exists() && TopOf(cell) == _bomb) return null;
            if (!_touched.TryGetValue(cell, out var stack)) return cell.BubbleID;
            for (var i = stack.Count - 1; i >= 0; i--)
            {
                if (stack[i] is { IsBaseBubbleType: true, ID: { } colour }) return colour;
            }
            return null;
        }

        public int RadiusOf(Cell cell) => TopOf(cell)?.Radius ?? 1;

        /// <summary>Lets a pop hit the cell. Its bubble goes when that takes its last life.</summary>
        public void Hit(Cell cell)
        {
            if (TopOf(cell) is { IsUnAffectable: false, IsUnPickable: false } top && top.PickCount + 1 >= top.Life) Remove(cell);
        }

        /// <summary>A bomb comes to lie there and matches nothing. What lies there now stands for it.</summary>
        public void MakeBomb(Cell cell) => _bomb = TopOf(cell);

        /// <summary>Lets all that lies in one cell flow into another. False when there is nothing.</summary>
        public bool Move(Cell from, Cell to)
        {
            var stack = StackOf(from);
            if (stack.Count == 0) return false;
            StackOf(to).AddRange(stack);
            stack.Clear();
            return true;
        }

        private void Remove(Cell cell)
        {
            var stack = StackOf(cell);
            stack.RemoveAt(stack.Count - 1);
        }

        private List<Bubble> StackOf(Cell cell)
        {
            if (_touched.TryGetValue(cell, out var stack)) return stack;
            stack = [.. cell._bubbles];
            stack.Reverse();
            return _touched[cell] = stack;
        }
    }
}
