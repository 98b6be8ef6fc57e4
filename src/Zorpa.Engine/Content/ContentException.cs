namespace Zorpa.Engine;

/// <summary>Content that can't be used, with the place to mend.</summary>
public sealed class ContentException : Exception
{
    public ContentException(string file, int line, string problem) : base($"{file}({line}): {problem}") =>
        (File, Line, Problem, All) = (file, line, problem, [this]);

    private ContentException(IReadOnlyList<ContentException> errors)
        : base(string.Join('\n', errors.Select(error => error.Message))) =>
        (File, Line, Problem, All) = (errors[0].File, errors[0].Line, errors[0].Problem, errors);

    public string File { get; }
    public int Line { get; }
    public string Problem { get; }

    /// <summary>All that was found wrong in one reading, each with a place of its own.</summary>
    public IReadOnlyList<ContentException> All { get; }

    /// <summary>One error for all that was found.</summary>
    public static ContentException Join(IReadOnlyList<ContentException> errors) =>
        errors.Count == 1 ? errors[0] : new ContentException(errors);
}
