namespace Zorpa;

/// <summary>The keys of all places that a board or what reaches beyond its edge asks for, so that asking costs no new text.</summary>
internal static class Pos3Keys
{
    private const int Reach = 20;
    private const int Side = Reach * 2 + 1;

    private static readonly string[] Keys = [.. Enumerable.Range(0, Side * Side).Select(i => Write(new Pos3(i / Side - Reach, i % Side - Reach)))];

    public static string Of(Pos3 place) =>
        place.x is >= -Reach and <= Reach && place.y is >= -Reach and <= Reach && place.x + place.y + place.z == 0
            ? Keys[(place.x + Reach) * Side + place.y + Reach]
            : Write(place);

    private static string Write(Pos3 place) => $"{place.x.ToStaticString()}{place.y.ToStaticString()}{place.z.ToStaticString()}";
}
