namespace Zorpa;

// What a bubble shows without any rule behind it.
public partial class Bubble
{
    public void Default() => PlayAnimation(BubbleAnimation.Default(Life));

    public void Move() => PlayAnimation(BubbleAnimation.Move(Life));

    public void Stop() => PlayAnimation(BubbleAnimation.Stop(Life));

    public void Shoot() => PlayAnimation(BubbleAnimation.Shoot(Life));

    public void Select() => PlayAnimation(BubbleAnimation.Select(Life));

    public void Appear() => PlayAnimation(BubbleAnimation.Appear(Life));

    public void Disappear() => PlayAnimation(BubbleAnimation.Disappear(Life));

    public virtual void Fly(Cell cell) => PlayAnimation(BubbleAnimation.Fly);

    public virtual void RestoreDefaultAnim() => Default();

    /// <summary>The stage is lost.</summary>
    public void Grieve() => PlayAnimation("Sad");

    /// <summary>The stage is seen again.</summary>
    public void ReOpenInGame() => Default();

    /// <summary>
    /// The names of the clips. A bubble with several lives has clips of its own for each number of them, and one that is
    /// hit plays the pop of the lives that it has left.
    /// </summary>
    public static class BubbleAnimation
    {
        public const string Fly = "Fly";
        public const string Generate = "Move";
        public const string LifePostFixFormat = "_Life{0}";

        public static string Select(int life) => WithLife("Select", life, from: 2);

        public static string Default(int life) => WithLife("Default", life, from: 2);

        public static string Appear(int life) => WithLife("Appear", life, from: 2);

        public static string Move(int life) => WithLife("Drop", life, from: 2);

        public static string Stop(int life) => WithLife("DropEnd", life, from: 2);

        public static string Shoot(int life) => WithLife("Shot", life, from: 2);

        public static string Disappear(int life) => WithLife("Disappear", life, from: 2);

        public static string Set(int life) => WithLife("Start", life, from: 2);

        public static string Arrive(int life) => WithLife("ShotEnd", life, from: 2);

        public static string Idle(int life) => WithLife("Idle", life, from: 2);

        public static string AppearOnWheel(int life) => WithLife("AppearOnWheel", life, from: 2);

        public static string Pop(int life) => WithLife("Pop", life, from: 1);

        public static string Burn(int life) => WithLife("Burn", life, from: 1);

        private static string WithLife(string name, int life, int from) =>
            life < from ? name : name + string.Format(LifePostFixFormat, life.ToStaticString());
    }
}
