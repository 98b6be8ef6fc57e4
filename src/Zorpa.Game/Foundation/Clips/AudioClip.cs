/*
 * Joins a sound with its name and derives its playing time.
 */
namespace Zorpa;

public sealed record AudioClip(string Name, Sound Sound)
{
    /// <summary>
    /// The cast comes before the division and keeps fractions: 22050 / 44100 gives 0.5.
    /// </summary>
    public float Seconds => (float)Sound.Length / Sound.Rate;
}
