/*
 * Checks SlimeRoom.Lay, which places slime shapes on the cells of a board. Cut uses Lay itself to
 * place random shapes one at a time and returns the covered cells with their shapes; the test then
 * hands those back in one call and expects an exact cover. Seeds 0 to 39 keep the boards
 * repeatable.
 */
using Zorpa.Stages;

namespace Zorpa.Tests;

public class SlimeRoomTests
{
    private static readonly SLIME_TYPE[] Shapes = Enum.GetValues<SLIME_TYPE>();

    /// <summary>A board that has just room for the slimes it was cut for leaves no choice but the right one.</summary>
    [Fact]
    public void Slimes_that_fit_find_their_places()
    {
        for (var seed = 0; seed < 40; seed++)
        {
            var (cells, slimes) = Cut(new Random(seed));
            var laid = SlimeRoom.Lay(cells, slimes.CountBy(slime => slime).Select(slime => (slime.Key, slime.Value)));
            Assert.Equal(slimes.Order(), laid.Select(slime => slime.Type).Order());
            // Comparing sorted cells also catches a cell used twice or left empty.
            Assert.Equal(cells.Order(), laid.SelectMany(slime => slime.Cells).Order());
        }
    }

    [Fact]
    public void What_does_not_fit_leaves_room_for_others()
    {
        (int, int)[] row = [(0, 0), (1, 0), (2, 0), (3, 0), (4, 0)];
        // Neither triangle finds a place, and the huge count must stop when room runs out: two
        // pairs take 4 of the 5 cells.
        var laid = SlimeRoom.Lay(row, [(SLIME_TYPE.Slime_TRIANGLE_3, 2), (SLIME_TYPE.Slime_RECT_UP_1x2, int.MaxValue), (SLIME_TYPE.Slime_TRIANGLE_2, 1)]);
        Assert.Equal([SLIME_TYPE.Slime_RECT_UP_1x2, SLIME_TYPE.Slime_RECT_UP_1x2], laid.Select(slime => slime.Type));
        Assert.Equal(4, laid.SelectMany(slime => slime.Cells).Distinct().Count());
    }

    /// <summary>Slimes laid anywhere within a board, and the cells below them in any order.</summary>
    private static (List<(int X, int Z)> Cells, List<SLIME_TYPE> Slimes) Cut(Random chance)
    {
        (int X, int Z)[] board = [.. Enumerable.Range(0, 9).SelectMany(x => Enumerable.Range(0, 7).Select(row => (x, row - x / 2)))];
        var (cells, slimes) = (new List<(int X, int Z)>(), new List<SLIME_TYPE>());
        for (var i = 0; i < 30; i++)
        {
            var shape = chance.GetItems(Shapes, 1)[0];
            chance.Shuffle(board);
            // A shape without a free place is skipped, so fewer than 30 may be laid.
            if (SlimeRoom.Lay([.. board.Except(cells)], [(shape, 1)]) is not [var slime]) continue;
            slimes.Add(shape);
            cells.AddRange(slime.Cells);
        }
        // In the order they were added, the cells of one slime would stand together and give the
        // answer away.
        chance.Shuffle(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(cells));
        return (cells, slimes);
    }
}
