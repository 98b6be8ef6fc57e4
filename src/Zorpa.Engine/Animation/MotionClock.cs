namespace Zorpa.Engine;

internal static class MotionClock
{
    /// <summary>
    /// The seconds that motions go by. In real time they count steps instead of asking the wall clock:
    /// that runs evenly, and a popup that opens while the machine is busy is still seen opening.
    /// </summary>
    public static double Now(this Clock clock, bool isRealTime) =>
        isRealTime ? clock.Step * (double)Clock.StepSeconds : clock.GameTime;
}
