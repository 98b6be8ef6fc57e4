/*
 * Holds what Effects falls back on when an effect leaves its own Loud or Room null; a property in
 * the JSON that isn't listed here fails instead of being skipped.
 */
using System.Text.Json.Serialization;

namespace Zorpa.ContentBuild;

/// <summary>Loudness and manners that related effects share; see <see cref="SoundEvent"/>.</summary>
[JsonUnmappedMemberHandling(JsonUnmappedMemberHandling.Disallow)]
internal sealed record EffectGroup
{
    public double Loud { get; init; }
    public double Room { get; init; }
    public int Most { get; init; }
    public float Rest { get; init; }
    public int Rank { get; init; }
    public float Duck { get; init; }
    public float Vary { get; init; }
    public float Fade { get; init; }
}
