/*
 * Carries one layer's settings from the JSON to whatever makes the sound. Make names the maker
 * that Instrument.Make calls, unless an effect's layer sets Play, which borrows a whole
 * instrument's note instead. The fields from Play to When are read by Effects; Instrument.Play
 * doesn't look at them.
 */
using System.Text.Json.Serialization;

namespace Zorpa.ContentBuild;

/// <summary>
/// One voice of a sound, as the recipes write it. Which fields count depends on how it is made;
/// content/sounds/README.md describes them all.
/// </summary>
[JsonUnmappedMemberHandling(JsonUnmappedMemberHandling.Disallow)]
internal sealed record Layer
{
    public string? Make { get; init; }
    public double At { get; init; }
    public double Level { get; init; }
    public double? Fixed { get; init; }

    // Loudness over time.
    public Contour? Shape { get; init; }
    /// <summary>
    /// Attack, settle, sustain and release; sustain is in decibels, the others in seconds.
    /// </summary>
    public double[]? Hold { get; init; }

    // Bars and strings.
    public double[][] Partials { get; init; } = [];
    public double Ring { get; init; } = 0.5;
    public double Attack { get; init; } = 1.5;
    public double Soft { get; init; } = 0.5;
    public double? Letgo { get; init; }
    public double Ring1 { get; init; }
    public double Ring2 { get; init; }
    public double At2 { get; init; }
    public double Pick { get; init; }
    public double Width { get; init; }
    public double Grain { get; init; }

    // Tones, noises and voices.
    public double[] Harmonics { get; init; } = [];
    public Contour? Bend { get; init; }
    public double? Bright { get; init; }
    public double[]? Vibrato { get; init; }
    public double[]? Tremolo { get; init; }
    public double? Chorus { get; init; }
    public Contour? Centre { get; init; }
    public double Narrow { get; init; } = Filter.Plain;
    public double? Low { get; init; }
    public bool Follow { get; init; }
    public Vowels? Vowels { get; init; }

    // Effects.
    public string? Play { get; init; }
    public string? Note { get; init; }
    public double V { get; init; } = 0.8;
    public double For { get; init; } = 0.2;
    public double? Choke { get; init; }
    public string[]? Run { get; init; }
    public double Every { get; init; }
    /// <summary>
    /// Seconds at which the whole Run, or the one note, is started; null means once, at 0, and a
    /// written list needs its own 0 to sound at once.
    /// </summary>
    public double[]? Again { get; init; }
    public double Fade { get; init; }
    public int[]? When { get; init; }
}
