namespace Zorpa.ContentBuild;

/// <summary>Where sounds come together, each with its place between left and right and its share of the room.</summary>
internal sealed class Desk
{
    /// <summary>Longer than anything in the room is remembered.</summary>
    private const double Memory = 4;

    private readonly int _length;
    private readonly bool _isLoop;
    private readonly int _before;
    private readonly double[] _left, _right, _roomLeft, _roomRight;

    /// <param name="isLoop">What rings past the end is heard at the beginning.</param>
    public Desk(int length, bool isLoop)
    {
        (_length, _isLoop) = (length, isLoop);
        _before = isLoop ? Acoustics.Samples(Memory) : 0;
        (_left, _right) = (new double[_before + length], new double[_before + length]);
        (_roomLeft, _roomRight) = (new double[_before + length], new double[_before + length]);
    }

    /// <param name="pan">-1 is left, 1 is right.</param>
    /// <param name="room">How much of it is sent to the room.</param>
    public void Add(double[] sound, int start, double loud, double pan, double room)
    {
        var (toLeft, toRight) = (loud * Math.Sqrt(1 - pan), loud * Math.Sqrt(1 + pan));
        for (var done = 0; done < sound.Length;)
        {
            if (start >= _length && !_isLoop) return;
            var place = _before + start % _length;
            var count = Math.Min(sound.Length - done, _left.Length - place);
            for (var i = 0; i < count; i++, place++)
            {
                var (left, right) = (toLeft * sound[done + i], toRight * sound[done + i]);
                _left[place] += left;
                _right[place] += right;
                _roomLeft[place] += room * left;
                _roomRight[place] += room * right;
            }
            (done, start) = (done + count, start + count);
        }
    }

    /// <summary>Everything with the room's answer, free of rumble and hiss.</summary>
    /// <param name="lowest">In Hz.</param>
    public double[][] Mix(Room room, double lowest)
    {
        // Whatever remembers must have heard the end of a loop when its beginning comes, or there would be a seam.
        foreach (var bus in (double[][])[_left, _right, _roomLeft, _roomRight])
            for (var i = _before - 1; i >= 0; i--) bus[i] = bus[i + _length];

        room.Answer(_roomLeft, _roomRight);
        return [Finish(_left, _roomLeft, lowest), Finish(_right, _roomRight, lowest)];
    }

    private double[] Finish(double[] side, double[] room, double lowest)
    {
        for (var i = 0; i < side.Length; i++) side[i] += room[i];
        Filter.KeepHigh(side, lowest);
        Filter.KeepLow(side, 9000);
        return side[_before..];
    }
}
