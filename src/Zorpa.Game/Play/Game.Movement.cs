namespace Zorpa;

public partial class Game
{
    private const float Haste = 0.1f, MostHaste = 0.6f;

    [Authored] private float _moveMultiplier = 1;

    /// <summary>
    /// Bubbles flow faster with every further combo, up to a limit: a chain reaction gathers speed, and the longest ones don't
    /// keep players waiting for their next shot.
    /// </summary>
    public static float MOVE_MULTIPLIER => Instance._moveMultiplier * (1 + Math.Clamp(Haste * (Pops.ComboCount - 1), 0, MostHaste));

    public static float MOVE_MAX_SPEED => Movement.MaxMoveSpeed;

    public static Curve MOVE_SPEED_CURVE => Movement.MoveCurve;

    private static BubbleMoveEnvironment Movement =>
        Host.Current.Service<LoadedMovement>().Environment ??= QuentaResources.GetResource<BubbleMoveEnvironment>("Environment/BubbleMoveEnvironment")!;

    private sealed class LoadedMovement
    {
        public BubbleMoveEnvironment? Environment { get; set; }
    }
}
