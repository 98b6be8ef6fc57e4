namespace Zorpa.ContentBuild;

/// <summary>Plays a whole score: what comes once, then the loop without a seam.</summary>
internal static class Music
{
    private const double Ceiling = -4, Lowest = 45;

    /// <summary>
    /// So long the first round of the loop is played apart: what still rings then is the opening, not the loop's own end.
    /// </summary>
    private const double FirstRound = 2.5;

    private const double Handover = 0.3;

    public static Recording Play(Score score, Orchestra orchestra)
    {
        var notes = Sightreader.Read(score, score.Order);
        var loop = new Desk(score.Length(score.Order), isLoop: true);
        orchestra.Play(notes, loop);
        var round = loop.Mix(orchestra.Room, Lowest);
        var gain = Acoustics.Gain(score.Loud - Loudness.OfMusic(round));
        Finish(round, gain, isLoop: true);
        if (score.Once.Length == 0) return new Recording(round, 0, score.Beginnings());

        var start = score.Length(score.Once);
        var opening = new Desk(start + Acoustics.Samples(FirstRound), isLoop: false);
        orchestra.Play(Sightreader.Read(score, score.Once), opening);
        orchestra.Play([.. notes.Where(note => note.Start < FirstRound)], opening, start);
        var sides = opening.Mix(orchestra.Room, Lowest);
        Finish(sides, gain, isLoop: false);
        return new Recording([.. sides.Zip(round, (first, then) => Join(first, then, start))], sides[0].Length);
    }

    /// <summary>The opening, and the loop from where the opening leaves off, right round.</summary>
    private static double[] Join(double[] opening, double[] round, int start)
    {
        var fade = Acoustics.Samples(Handover);
        for (var i = opening.Length - fade; i < opening.Length; i++)
        {
            var share = (double)(i - opening.Length + fade) / fade;
            opening[i] += share * (round[(i - start) % round.Length] - opening[i]);
        }
        var turn = (opening.Length - start) % round.Length;
        return [.. opening, .. round[turn..], .. round[..turn]];
    }

    private static void Finish(double[][] sides, double gain, bool isLoop)
    {
        foreach (var side in sides) Acoustics.Amplify(side, gain);
        Acoustics.Limit(Ceiling, isLoop, sides);
    }
}
