namespace Zorpa;

public partial class Game
{
    [Authored] private float _moveMultiplier = 1;

    public static float MOVE_MULTIPLIER => Instance._moveMultiplier;

    public static float MOVE_MAX_SPEED => Movement.MaxMoveSpeed;

    public static Curve MOVE_SPEED_CURVE => Movement.MoveCurve;

    private static BubbleMoveEnvironment Movement =>
        Host.Current.Service<LoadedMovement>().Environment ??= QuentaResources.GetResource<BubbleMoveEnvironment>("Environment/BubbleMoveEnvironment")!;

    private sealed class LoadedMovement
    {
        public BubbleMoveEnvironment? Environment { get; set; }
    }
}
