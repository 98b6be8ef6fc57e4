namespace Zorpa.ContentBuild;

/// <summary>Noise that is the same in every build: the name of what it is for is its seed.</summary>
internal sealed class Dice
{
    private uint _state = 2166136261;

    public Dice(string name)
    {
        foreach (var letter in name) _state = (_state ^ letter) * 16777619;
        if (_state == 0) _state = 1;
    }

    /// <summary>Between -1 and 1.</summary>
    public double Next()
    {
        _state ^= _state << 13;
        _state ^= _state >> 17;
        _state ^= _state << 5;
        return _state / 2147483648.0 - 1;
    }
}
