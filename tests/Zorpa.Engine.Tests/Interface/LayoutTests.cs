/*
 * Checks where rows, columns, grids and fitted elements put what is inside them. The tests build a
 * small tree of areas on a canvas of 640 by 1136, let a step or Rebuild do the layout, and compare
 * the text from PlaceOf: left and top inside the parent, then width and height. NewRow and NewItem
 * make the row and the described items that several tests share.
 */
using System.Numerics;

namespace Zorpa.Engine.Tests;

public sealed class LayoutTests : InterfaceTestHost
{
    [Fact]
    public void What_is_inside_keeps_its_place_when_its_parent_changes()
    {
        var panel = NewArea("panel", new Vector2(400, 200));
        var close = NewArea("close", new Vector2(50), panel.Object);
        close.AnchorMin = close.AnchorMax = close.Pivot = Vector2.One;
        // A new pivot moves the panel itself, but what is inside is placed by the panel's edges:
        // 400 - 50 = 350 from the left, and 250 once the panel is 300 wide.
        panel.Pivot = Vector2.Zero;
        Assert.Equal("350,0 50x50", PlaceOf(close));
        panel.SizeDelta = new Vector2(300, 100);
        Assert.Equal("250,0 50x50", PlaceOf(close));

        var stripe = NewArea("stripe", default, panel.Object);
        (stripe.AnchorMin, stripe.AnchorMax) = (Vector2.Zero, Vector2.One);
        // The anchors would stretch the stripe over the whole canvas. It keeps the place and size
        // it had in the panel instead: with its pivot in the lower left corner, the panel starts
        // at the middle, 320 from the left, and ends 568 - 100 = 468 from the top.
        stripe.Object.SetParent(Canvas.Object);
        Assert.Equal("320,468 300x100", PlaceOf(stripe));
    }

    /// <summary>
    /// Inside the padding there are 280, of which 60 + 5 + 100 are used, so 115 are spare. Aligned
    /// to the middle, the first starts at 10 + 57.5 = 67.5, and to the right at 125. When
    /// expanding, each element gets 57.5 more room and is aligned within it: 10 + 28.75 is shown as
    /// 38.8. An alignment of 1 in height is the top.
    /// </summary>
    [Theory]
    [InlineData("0,1", false, "10,10 60x40", "75,10 100x20")]
    [InlineData("0.5,0.5", false, "67.5,30 60x40", "132.5,40 100x20")]
    [InlineData("1,0", false, "125,50 60x40", "190,70 100x20")]
    [InlineData("0.5,1", true, "38.8,10 60x40", "161.3,10 100x20")]
    public void A_row_lies_where_it_is_aligned(string alignment, bool expands, string first, string second)
    {
        var row = NewArea("row", new Vector2(300, 100)).Object.Add<HorizontalLayout>();
        (row.Padding, row.Spacing, row.ExpandsWidth) = (new Border(10, 10, 10, 10), 5, expands);
        var share = alignment.Split(',').Select(float.Parse).ToArray();
        row.Alignment = new Vector2(share[0], share[1]);
        var a = NewArea("a", new Vector2(60, 40), row.Object);
        var b = NewArea("b", new Vector2(100, 20), row.Object);
        Host.Step();
        Assert.Equal([first, second], [PlaceOf(a), PlaceOf(b)]);
    }

    /// <summary>
    /// At 420, the fixed wishes of 100, 50 and 20 leave 250 for the flexible item. At 125, the
    /// items want 100 + 10 + 50 + 20 = 180, so 55 are missing. The first can give 100 and the third
    /// 10 down to its minimum, so each gives half of what it can: 50 and 5. The firm one keeps its
    /// 20.
    /// </summary>
    [Theory]
    [InlineData(420, "0,0 100x50", "100,0 250x50", "350,0 50x50", "400,0 20x50")]
    [InlineData(125, "0,0 50x50", "50,0 10x50", "60,0 45x50", "105,0 20x50")]
    public void Spare_room_goes_to_the_flexible_and_missing_room_is_taken_from_those_that_can_shrink(
        float width, string first, string second, string third, string fourth)
    {
        var row = NewRow(width);
        var a = NewItem(row, item => item.Preferred = new Vector2(100, 0));
        var b = NewItem(row, item => (item.Flexible, item.Minimum) = (new Vector2(1, 0), new Vector2(10, 0)));
        var c = NewItem(row, item => (item.Preferred, item.Minimum) = (new Vector2(50, 0), new Vector2(40, 0)));
        var d = NewItem(row, item => (item.Preferred, item.IsFirm) = (new Vector2(20, 0), true));
        Host.Step();
        Assert.Equal([first, second, third, fourth], [PlaceOf(a), PlaceOf(b), PlaceOf(c), PlaceOf(d)]);
    }

    [Fact]
    public void A_list_grows_with_what_is_in_it()
    {
        var list = NewArea("list", new Vector2(300, 0));
        (list.AnchorMin, list.AnchorMax, list.Pivot) = (new Vector2(0.5f, 1), new Vector2(0.5f, 1), new Vector2(0.5f, 1));
        var column = list.Object.Add<VerticalLayout>();
        (column.Spacing, column.Padding, column.ControlsWidth, column.ExpandsWidth) = (10, new Border(20, 20, 20, 20), true, true);
        list.Object.Add<FitContent>().Height = true;
        var rows = Enumerable.Range(0, 4).Select(i => NewArea($"row {i}", new Vector2(50, 80), list.Object)).ToArray();
        // An ignored row and an inactive one take no room. Two rows remain, so the height is 20 +
        // 80 + 10 + 80 + 20 = 210, and the width of each is 300 less the padding.
        rows[1].Object.Add<LayoutItem>().IsIgnored = true;
        rows[2].Object.IsActive = false;

        list.Rebuild();
        Assert.Equal("170,0 300x210", PlaceOf(list));
        Assert.Equal(["20,20 260x80", "20,110 260x80"], [PlaceOf(rows[0]), PlaceOf(rows[3])]);

        rows[2].Object.IsActive = true;
        rows[0].Object.Destroy();
        // Order among the siblings decides the place. The last row comes first now, and the one
        // that was inactive follows it at 20 + 80 + 10 = 110.
        rows[3].Object.SiblingIndex = 0;
        Host.Step();
        Assert.Equal("170,0 300x210", PlaceOf(list));
        Assert.Equal(["20,110 260x80", "20,20 260x80"], [PlaceOf(rows[2]), PlaceOf(rows[3])]);
    }

    [Fact]
    public void Layouts_in_layouts_are_right_after_one_step()
    {
        var panel = NewArea("panel", default).Object;
        var column = panel.Add<VerticalLayout>();
        (column.ControlsWidth, column.ControlsHeight) = (true, true);
        (panel.Add<FitContent>().Width, panel.Get<FitContent>()!.Height) = (true, true);
        var title = NewArea("title", new Vector2(200, 40), panel);
        var row = NewArea("row", default, panel);
        row.Object.Add<HorizontalLayout>().Spacing = 10;
        var spacer = NewArea("spacer", default, row.Object);
        spacer.Object.Add<LayoutItem>().Flexible = new Vector2(1, 0);
        row.Object.Get<HorizontalLayout>()!.ControlsWidth = true;
        var coin = NewArea("coin", new Vector2(30, 30), row.Object);

        // Sizes depend on each other in both directions here. The title makes the panel 200 wide,
        // the panel then widens the row, and the spacer takes 200 - 10 - 30 = 160, which pushes
        // the coin to 170. The height is 40 + 30, as the row is as high as its coin.
        Host.Step();
        Assert.Equal("220,533 200x70", PlaceOf(panel.Area!));
        Assert.Equal(["0,0 200x40", "0,40 200x30"], [PlaceOf(title), PlaceOf(row)]);
        Assert.Equal("170,0 30x30", PlaceOf(coin));
    }

    [Fact]
    public void What_fits_its_content_does_so_too_where_its_anchors_follow_a_resized_element()
    {
        var cell = NewItem(NewRow(400), item => item.Flexible = Vector2.One);
        var badge = NewArea("badge", default, cell.Object);
        (badge.AnchorMin, badge.AnchorMax) = (Vector2.Zero, Vector2.One);
        badge.Object.Add<LayoutItem>().Preferred = new Vector2(50);
        // The cell grows from 50 to the 400 of its row, and the anchors would take the badge
        // along. Its fitted width must come out on top, whatever the cell does.
        badge.Object.Add<FitContent>().Width = true;
        Host.Step();
        Assert.Equal(50, badge.Size.X);
    }

    /// <summary>
    /// Three cells with two gaps need 3 * 100 + 2 * 10 = 320, so at 319 just two fit in a row. A
    /// given number of columns goes before the width: one column makes four rows, 4 * 50 + 3 * 10 =
    /// 230 high. The cells' own size of 7 is replaced.
    /// </summary>
    [Theory]
    [InlineData(0, 330, "0,0 100x50|110,0 100x50|220,0 100x50|0,60 100x50", 110)]
    [InlineData(0, 320, "0,0 100x50|110,0 100x50|220,0 100x50|0,60 100x50", 110)]
    [InlineData(0, 319, "0,0 100x50|110,0 100x50|0,60 100x50|110,60 100x50", 110)]
    [InlineData(1, 100, "0,0 100x50|0,60 100x50|0,120 100x50|0,180 100x50", 230)]
    public void A_grid_fills_rows_from_the_upper_left(int columns, float width, string places, float height)
    {
        var grid = NewArea("grid", new Vector2(width, 0));
        var layout = grid.Object.Add<GridLayout>();
        (layout.Cell, layout.Spacing, layout.Columns) = (new Vector2(100, 50), new Vector2(10), columns);
        grid.Object.Add<FitContent>().Height = true;
        var cells = Enumerable.Range(0, 4).Select(i => NewArea($"{i}", new Vector2(7), grid.Object)).ToArray();
        Host.Step();
        Assert.Equal(places, string.Join('|', cells.Select(PlaceOf)));
        Assert.Equal(height, grid.Size.Y);
    }

    [Fact]
    public void What_is_moved_by_hand_stays_until_the_layout_has_a_reason()
    {
        var row = NewRow(300);
        var first = NewArea("first", new Vector2(50), row);
        var second = NewArea("second", new Vector2(50), row);
        Host.Step();
        // Moving an element is no reason for a new layout, so the three steps leave it 30 above
        // the row. A neighbour that goes inactive is one, and puts it back.
        first.AnchoredPosition += new Vector2(0, 30);
        Host.Step(3);
        Assert.Equal("0,-30 50x50", PlaceOf(first));

        second.Object.IsActive = false;
        Host.Step();
        Assert.Equal("0,0 50x50", PlaceOf(first));
    }

    private SceneObject NewRow(float width)
    {
        var row = NewArea("row", new Vector2(width, 50)).Object;
        row.Add<HorizontalLayout>().ControlsWidth = true;
        return row;
    }

    private Area NewItem(SceneObject parent, Action<LayoutItem> describe)
    {
        // The size of 50 is what the area starts with. In a row from NewRow the width is then set
        // by what the item describes, while the height stays.
        var area = NewArea("item", new Vector2(50), parent);
        describe(area.Object.Add<LayoutItem>());
        return area;
    }
}
