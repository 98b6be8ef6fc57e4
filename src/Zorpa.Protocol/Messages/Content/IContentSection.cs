namespace PB.Content;

/// <summary>All content of one type, with the server's mark for this version of it.</summary>
public interface IContentSection
{
    string Hash { get; }
}
