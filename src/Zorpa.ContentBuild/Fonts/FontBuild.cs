using System.ComponentModel;
using System.Diagnostics;
using System.Text.Json;

namespace Zorpa.ContentBuild;

/// <summary>
/// Fetches the fonts and their licences, which are never part of the sources. Without them the game uses the fonts of the machine.
/// </summary>
internal sealed class FontBuild(Ledger ledger, Folder output, Folder cache, IReadOnlyList<SourceFile> files)
{
    public void Run()
    {
        if (files.FirstOrDefault(file => file.Name == "fonts") is not { } source) return;
        try
        {
            ledger.Refresh(output, "fonts/fonts.json", [source.Hash], () => Fetch(source), dependsOnTools: false);
        }
        catch (Exception error) when (error is Win32Exception or HttpRequestException)
        {
            var reason = error is Win32Exception ? "npm isn't installed" : $"npm can't fetch them ({error.Message})";
            // A build that is told to be quiet passes on nothing but warnings, which look like this.
            Console.WriteLine($"{source.Path}(1): warning FONTS: The game uses this machine's fonts instead of its own, because {reason}.");
        }
    }

    /// <summary>The list is written after all files are there, so half a set never counts as done.</summary>
    private byte[] Fetch(SourceFile source)
    {
        var list = RelaxedJson.Read<FontList>(source);
        var packages = cache.Sub("fonts").Location;
        Directory.CreateDirectory(packages);
        Install(packages, list.Packages);

        var fetched = Directory.GetFiles(packages, "*.ttf", SearchOption.AllDirectories).ToLookup(path => Path.GetFileName(path));
        foreach (var file in list.Files)
        {
            var path = fetched[file].FirstOrDefault()
                ?? throw new ContentException(source.Path, 1, $"No package has the font \"{file}\".");
            output.Write($"fonts/{file}", File.ReadAllBytes(path));
        }
        foreach (var package in list.Packages.Keys)
        {
            // The code of a package may have a licence of its own; that of the font comes after it.
            var licence = Directory.GetFiles(Path.Combine(packages, "node_modules", package), "LICENSE*").Max(StringComparer.Ordinal)
                ?? throw new ContentException(source.Path, source.LineOf(package), $"{package} brings no licence.");
            output.Write($"licences/{Path.GetFileName(package)}.txt", File.ReadAllBytes(licence));
        }
        Directory.Delete(packages, recursive: true);
        // The game takes the heaviest face of a family that is there.
        foreach (var old in Directory.GetFiles(output.Find("fonts"), "*.ttf"))
            if (!list.Files.Contains(Path.GetFileName(old))) File.Delete(old);
        return JsonSerializer.SerializeToUtf8Bytes(list.Languages);
    }

    private static void Install(string folder, Dictionary<string, string> packages)
    {
        var command = new ProcessStartInfo(OperatingSystem.IsWindows() ? "npm.cmd" : "npm")
        {
            WorkingDirectory = folder,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        string[] options = ["--prefix=.", "--ignore-scripts", "--no-audit", "--no-fund", "--no-package-lock", "--fetch-retries=0"];
        var wanted = packages.Select(package => $"{package.Key}@{package.Value}");
        foreach (var argument in options.Prepend("install").Concat(wanted)) command.ArgumentList.Add(argument);
        using var npm = Process.Start(command)!;
        npm.BeginOutputReadLine();
        var errors = npm.StandardError.ReadToEnd();
        npm.WaitForExit();
        if (npm.ExitCode != 0) throw new HttpRequestException(errors.Split('\n')[0]);
    }
}
