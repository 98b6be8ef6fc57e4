/*
 * Keeps the number of balls left and lets callers count it and compare it with plain numbers. The
 * arithmetic operators all go through Add, which hands a clamped sum to Set, and Set stores it
 * before calling UpdateCount. That method is empty here, so a subclass that displays the number
 * hooks in there.
 */
namespace Zorpa;

/// <summary>
/// How many balls are left. Counting changes the counter itself, and its display follows; comparisons are with numbers.
/// </summary>
public class BaseBallCount : Component
{
    private int _ballCount;

    public int Count => _ballCount;

    /// <summary>
    /// The arithmetic operators change this very object and return it, so the shooter's
    /// _ballCount-- leaves its field on the same component.
    /// </summary>
    public static BaseBallCount operator ++(BaseBallCount count) => count.Add(1);
    public static BaseBallCount operator --(BaseBallCount count) => count.Add(-1);
    public static BaseBallCount operator +(BaseBallCount count, int number) => count.Add(number);
    public static BaseBallCount operator -(BaseBallCount count, int number) => count.Add(-number);

    public static bool operator <(BaseBallCount count, int number) => count._ballCount < number;
    public static bool operator >(BaseBallCount count, int number) => count._ballCount > number;
    public static bool operator <=(BaseBallCount count, int number) => count._ballCount <= number;
    public static bool operator >=(BaseBallCount count, int number) => count._ballCount >= number;
    public static bool operator ==(BaseBallCount count, int number) => count._ballCount == number;
    public static bool operator !=(BaseBallCount count, int number) => count._ballCount != number;

    /// <summary>
    /// Mirrored for a number on the left: 3 &lt; count is answered as count &gt; 3.
    /// </summary>
    public static bool operator <(int number, BaseBallCount count) => count > number;
    public static bool operator >(int number, BaseBallCount count) => count < number;
    public static bool operator <=(int number, BaseBallCount count) => count >= number;
    public static bool operator >=(int number, BaseBallCount count) => count <= number;
    public static bool operator ==(int number, BaseBallCount count) => count == number;
    public static bool operator !=(int number, BaseBallCount count) => count != number;

    public void Set(int number)
    {
        _ballCount = number;
        UpdateCount();
    }

    /// <summary>The count stays at the largest number there is: it never wraps around.</summary>
    public BaseBallCount Add(int number)
    {
        // Added as long, so int.MaxValue plus 1 is clamped instead of turning negative. Zero is no
        // floor: 2 minus 5 gives -3.
        Set((int)Math.Clamp((long)_ballCount + number, int.MinValue, int.MaxValue));
        return this;
    }

    /// <summary>
    /// Two counters that both hold 5 are not equal; only comparison with a number looks at the
    /// count.
    /// </summary>
    public override bool Equals(object? other) => ReferenceEquals(this, other);

    public override int GetHashCode() => _ballCount;

    public virtual void UpdateCount() { }

    /// <summary>From now on this label shows the count.</summary>
    public virtual void SetTextComponent(Text? label) { }
}
