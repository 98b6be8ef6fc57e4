namespace Zorpa.ContentBuild;

/// <summary>Bars of one part, from one loudness to another; or what another part plays here, moved.</summary>
internal sealed record Row(double From, double To, Step[][] Bars, string? Like = null, int Moved = 0);
