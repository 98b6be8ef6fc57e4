/*
 * Makes three package folders and runs LicenceBuild over their libraries, then compares the texts
 * it writes with the files that each package brings.
 */
using System.Text;

namespace Zorpa.ContentBuild.Tests;

/// <summary>A published program carries the licence of every package that it takes something from.</summary>
public sealed class LicenceTests : TinyContent
{
    [Fact]
    public void Packages_bring_their_licence_or_name_it_and_one_that_does_neither_is_told()
    {
        string[] parts =
        [
            Package("Brings", "", "LICENSE.TXT", "THIRD-PARTY-NOTICES.txt"),
            Package("Names", """<license type="expression">MIT</license><copyright>Somebody</copyright>""", "third-party-notices.txt"),
            Package("Silent", "<licenseUrl>https://example.com/</licenseUrl>", "README.md"),
        ];
        // The folder of the first library is passed as well, so one package is met twice and its
        // text must still come once.
        var silent = LicenceBuild.Run(Root.Sub("licences"), [.. parts, Path.GetDirectoryName(parts[0])!]);

        // A link to a licence and a readme do not count as a licence.
        Assert.Equal(["Silent"], silent);
        Assert.Equal("LICENSE.TXT of Brings\n\nTHIRD-PARTY-NOTICES.txt of Brings\n", Text("Brings"));
        Assert.Matches("^Somebody\n\nPermission is hereby granted(.|\n)*\n\nthird-party-notices.txt of Names\n$", Text("Names"));
    }

    private string Text(string name) => Encoding.UTF8.GetString(Root.Read($"licences/{name}.txt")!);

    /// <returns>Its library.</returns>
    private string Package(string name, string facts, params string[] files)
    {
        // The facts lie two levels above the library, as in a package folder. The library is
        // empty, so it cannot be read as a program.
        var folder = Root.Sub($"packages/{name}");
        folder.Write($"{name}.nuspec", Encoding.UTF8.GetBytes($"<package><metadata><id>{name}</id>{facts}</metadata></package>"));
        foreach (var file in files) folder.Write(file, Encoding.UTF8.GetBytes($"{file} of {name}"));
        folder.Write("lib/it.dll", []);
        return folder.Find("lib/it.dll");
    }
}
