using Zorpa.ContentBuild;

if (args is ["licences", var folder, .. var parts])
{
    var silent = LicenceBuild.Run(new Folder(folder), parts);
    foreach (var package in silent)
        Console.Error.WriteLine($"error LICENCES: {package} brings no licence. Write it to src/Zorpa.ContentBuild/Licences/{package}.txt.");
    return silent.Count > 0 ? 1 : 0;
}
if (args is not [var source, var output, var cache])
{
    Console.Error.WriteLine("Usage: Zorpa.ContentBuild <content folder> <output folder> <cache folder>");
    return 2;
}
// Bundles, their pictures and atlases are made side by side, and each waits for its own; so some threads always wait.
ThreadPool.SetMinThreads(4 * Environment.ProcessorCount, 1);
var faults = Builder.Run(source, output, cache);
foreach (var fault in faults)
{
    // The form in which the build and editors know an error and jump to its line.
    var file = Path.GetFullPath(Path.GetRelativePath(SourceFile.Root, fault.File), Path.GetFullPath(source));
    Console.Error.WriteLine($"{file}({fault.Line}): error CONTENT: {fault.Problem}");
}
return faults.Count > 0 ? 1 : 0;
