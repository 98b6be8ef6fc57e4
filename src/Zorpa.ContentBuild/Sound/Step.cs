namespace Zorpa.ContentBuild;

/// <summary>What a part does in one step of a bar.</summary>
/// <param name="Marks">They share the step; none is silence, and null lets the note before go on.</param>
internal readonly record struct Step(Mark[]? Marks)
{
    public static Step Parse(string token) => new(token switch
    {
        "-" => null,
        "." => [],
        _ => [.. token.Split(',').Select(Mark.Parse)],
    });
}
