namespace Zorpa.ContentBuild.Sound;

/// <summary>Plays a whole score: the loop without a seam, and what comes once before it.</summary>
internal static class Music
{
    private const double Ceiling = -4;
    private const double RingingAfterOnce = 2.5;

    public sealed record Piece(double[][] Loop, double[][]? Once);

    public static Piece Play(Score score, Orchestra orchestra)
    {
        var loopLength = Length(score, score.Order);
        var loop = Mix(score, orchestra, score.Order, loopLength, isLoop: true);
        var gain = Acoustics.Gain(score.Loud - Loudness.OfMusic(loop));
        Finish(loop, gain);
        if (score.Once.Length == 0) return new Piece(loop, null);

        var once = Mix(score, orchestra, score.Once, Length(score, score.Once) + Acoustics.Samples(RingingAfterOnce), isLoop: false);
        Finish(once, gain);
        foreach (var side in once) Acoustics.FadeEnd(side, 0.3);
        return new Piece(loop, once);
    }

    private static int Length(Score score, string[] sections) =>
        Acoustics.Samples(Sightreader.Bars(score, sections) * score.Beats * 60 / score.Tempo);

    private static double[][] Mix(Score score, Orchestra orchestra, string[] sections, int length, bool isLoop)
    {
        double[] left = new double[length], right = new double[length];
        double[] roomLeft = new double[length], roomRight = new double[length];
        var turn = 0;
        foreach (var note in Sightreader.Read(score, sections).OrderBy(note => note.Start))
        {
            var part = note.Part;
            var pitch = note.Pitch ?? Pitch.Parse(orchestra.Find(part.Instrument).Note);
            var sound = orchestra.Play(part.Instrument, pitch, note.Force, note.Length, turn++);
            var level = Acoustics.Gain(part.Level);
            var (toLeft, toRight) = (level * Math.Sqrt(1 - part.Pan), level * Math.Sqrt(1 + part.Pan));
            var place = Acoustics.Samples(note.Start);
            foreach (var sample in sound)
            {
                // What rings past the end of a loop is heard at its beginning.
                if (place >= length)
                {
                    if (!isLoop) break;
                    place -= length;
                }
                left[place] += toLeft * sample;
                right[place] += toRight * sample;
                roomLeft[place] += part.Room * toLeft * sample;
                roomRight[place] += part.Room * toRight * sample;
                place++;
            }
        }

        // Whatever remembers has to go round twice before the end fits the beginning.
        if (isLoop) (roomLeft, roomRight) = ([.. roomLeft, .. roomLeft], [.. roomRight, .. roomRight]);
        orchestra.Room.Answer(roomLeft, roomRight);
        return [WithRoom(left, roomLeft), WithRoom(right, roomRight)];
    }

    private static double[] WithRoom(double[] side, double[] room)
    {
        var rounds = room.Length / side.Length;
        var whole = new double[room.Length];
        for (var i = 0; i < whole.Length; i++) whole[i] = side[i % side.Length] + room[rounds == 1 ? i : side.Length + i % side.Length];
        Filter.KeepHigh(whole, 45);
        Filter.KeepLow(whole, 9000);
        return whole[^side.Length..];
    }

    private static void Finish(double[][] sides, double gain)
    {
        foreach (var side in sides)
            for (var i = 0; i < side.Length; i++) side[i] *= gain;
        Limiter.Hold(Ceiling, sides);
    }
}
