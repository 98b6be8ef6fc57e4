using System.Text;

namespace Zorpa.ContentBuild;

/// <summary>Whoever passes on a library passes on its licence: a published program has a text for each package that it is made of.</summary>
internal static class LicenceBuild
{
    /// <param name="parts">What the program takes from packages: their files, or whole folders.</param>
    /// <returns>The packages without a licence, which people have to find.</returns>
    public static IReadOnlyList<string> Run(Folder output, IEnumerable<string> parts)
    {
        var silent = new List<string>();
        foreach (var package in parts.Select(Library.Around).DistinctBy(library => library.Name))
        {
            if (package.Licence is { } text) output.Write($"{package.Name}.txt", Encoding.UTF8.GetBytes(text));
            else silent.Add(package.Name);
        }
        return silent;
    }
}
