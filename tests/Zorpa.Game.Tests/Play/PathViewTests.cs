/*
 * Turns a row of directions into positions, shows a PathView over them and compares its pieces in
 * order. Steps gives the offset of each direction, with "jump" going three cells down at once.
 * Describe reduces each piece to a short name and an angle.
 */
namespace Zorpa.Tests;

public sealed class PathViewTests : BoardTest
{
    private static readonly Dictionary<string, Pos3> Steps = new()
    {
        ["down"] = Pos3.Down,
        ["rightdown"] = Pos3.RightDown,
        ["rightup"] = Pos3.RightUp,
        ["up"] = Pos3.Up,
        ["leftup"] = Pos3.LeftUp,
        ["jump"] = Pos3.Down * 3,
    };

    /// <summary>Each piece with the angle at which it lies.</summary>
    [Theory]
    [InlineData("down down", "End 0, Path 0, End 180")]
    [InlineData("down rightdown", "End 0, Far 120, End 240")]
    [InlineData("down rightup", "End 0, Near 0, End 300")]
    [InlineData("leftup up up", "End 240, Far 120, Path 0, End 0")]
    [InlineData("down up", "End 0, End 0")]
    [InlineData("down jump down down", "End 0, Near 0, Path 0, End 180")]
    [InlineData("", "")]
    public void A_way_is_drawn_from_one_cap_to_the_other(string way, string pieces)
    {
        Board("a");
        // The cell above Pos3.Zero gets no piece: "down down" makes four positions but three
        // pieces, the first of them at Zero.
        List<Pos3> path = [Pos3.Up, Pos3.Zero];
        foreach (var step in way.Split(' ', StringSplitOptions.RemoveEmptyEntries)) path.Add(path[^1] + Steps[step]);
        var view = new PathView(path, Pos3.Zero);
        view.Show();
        Assert.Equal(pieces, string.Join(", ", view.Pieces.Select(Describe)));
    }

    private static string Describe(BaseAnimatingSprite piece)
    {
        var name = piece.Object.Name.Replace("(Clone)", "").Replace("Ingame_CellEater", "").Split('_')[^1];
        // Adding 360 before the remainder lifts negative angles, so -60 reads as 300, and 360
        // itself becomes 0.
        return $"{name} {(MathF.Round(piece.Transform.LocalAngle) + 360) % 360}";
    }
}
