namespace Zorpa.Engine;

/// <summary>Something that changes from one value to the next without a way between.</summary>
internal sealed class Switches<T>((float Time, T Value)[] keys)
{
    public T At(float time)
    {
        var last = keys.Length - 1;
        while (last > 0 && keys[last].Time > time) last--;
        return keys[last].Value;
    }
}
