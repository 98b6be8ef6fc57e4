namespace Zorpa;

// What popped bombs add to the rainbow gauge, and how much fills it.
public partial class Game
{
    public const int RAINBOW_GAUGE = 120;

    public const int MINI_RATE = 20;
    public const int LINE_RATE = 30;
    public const int MEDIUM_RATE = 30;
    public const int BIG_RATE = 40;
    public const int CROSS_RATE = 40;
    public const int MEGA_RATE = 50;
    public const int SUPER_RATE = 50;
}
