/*
 * Drives the map with simulated touches and checks which cell is selected, whether the map reports
 * ready, and when the marker shows. The constructor sets up camera, board and map, then makes one
 * step before a test may touch anything. Cells are turned into screen points through the main
 * camera, and a touch takes effect with the next step of the host.
 */
using System.Numerics;

namespace Zorpa.Tests;

public sealed class MapTests : BoardTest
{
    private readonly Map _map;
    private readonly SceneObject _marker;

    public MapTests()
    {
        // The camera comes before the board, and Screen needs it as Camera.Main to find the point
        // of a cell.
        var camera = new SceneObject("Camera");
        camera.Add<Camera>();
        camera.Add<IngameCamera>();
        Board("""
            a   b
              c
            d   e
            """);
        _map = Game.Shooter.Object.Find<Map>()!;
        _marker = _map.Object.At("Marker")!;
        Host.Step();
    }

    [Fact]
    public void A_tap_chooses_the_cell_below_it_and_a_tap_beside_the_board_none()
    {
        Assert.Equal(_map.Object, Tap(At(0, 0)));
        Assert.Equal(At(0, 0), _map.SelectedCell);
        Assert.True(_map.IsReadyOk());

        // Whoever shoots tells the player that nothing can land there.
        Game.Grid.AddShootBlockPosition(At(1, 0).Pos3);
        Tap(At(1, 0));
        Assert.Equal(At(1, 0), _map.SelectedCell);

        // The point (3, 3) lies beside the drawn cells, so the tap also drops the selection made
        // before.
        Host.Tap(Camera.Main!.WorldToScreen(new Vector3(3, 3, 0)));
        Assert.False(_map.IsReadyOk());
    }

    [Fact]
    public void A_finger_on_the_board_is_followed_by_the_marker()
    {
        Game.Grid.AddShootBlockPosition(At(1, 0).Pos3);
        // A selection from before the touch lets the test see when dragging drops it and when it
        // survives.
        _map.SelectedCell = At(2, 0);
        Host.Touches.Press(0, Screen(At(0, 0)));
        Host.Step();
        Assert.Equal(At(0, 0).Transform.Position, _marker.Transform.Position);
        Assert.True(_marker.IsActive);

        Move(Screen(At(1, 0)), isMarked: false);
        // Over a blocked cell the marker hides, but the earlier selection stands.
        Assert.True(_map.IsReadyOk());
        Move(Screen(At(2, 0)), isMarked: true);
        // 150 pixels to the right of this cell the finger is off the board, and that clears the
        // selection.
        Move(Screen(At(2, 0)) + new Vector2(150, 0), isMarked: false);
        Assert.False(_map.IsReadyOk());
        Move(Screen(At(2, 0)), isMarked: true);
        // Coming back shows the marker again but selects nothing; the cell is chosen only when the
        // finger lifts.
        Assert.False(_map.IsReadyOk());
        Host.Touches.Release(0);
        Host.Step();
        Assert.Equal(At(2, 0), _map.SelectedCell);
        Assert.False(_marker.IsActive);
    }

    [Fact]
    public void Touches_count_only_between_being_switched_on_and_off()
    {
        Tap(At(0, 0));
        Host.Touches.Press(0, Screen(At(2, 0)));
        Host.Step();
        // Switched off in the middle of a touch: the release no longer counts, the marker
        // disappears and the cell chosen earlier stays.
        _map.TurnOffTouch();
        Host.Touches.Release(0);
        Host.Step();
        Assert.Equal((At(0, 0), false), (_map.SelectedCell, _marker.IsActive));
        Tap(At(2, 0));
        Assert.Equal(At(0, 0), _map.SelectedCell);
        _map.TurnOnTouch();
        // Switching on starts without a selection, so the old cell cannot be taken for a new
        // choice.
        Assert.Null(_map.SelectedCell);
        Tap(At(2, 0));
        Assert.True(_map.IsReadyOk());
    }

    private SceneObject? Tap(Cell cell) => Host.Tap(Screen(cell));

    private static Vector2 Screen(Cell cell) => Camera.Main!.WorldToScreen(cell.Transform.Position);

    /// <summary>
    /// Needs finger 0 to be pressed already. The step lets the map see the new place before the
    /// marker is checked.
    /// </summary>
    private void Move(Vector2 screen, bool isMarked)
    {
        Host.Touches.Move(0, screen);
        Host.Step();
        Assert.Equal(isMarked, _marker.IsActive);
    }
}
