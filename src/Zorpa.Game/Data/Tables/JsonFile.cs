namespace Zorpa;

/// <summary>A table's file as the validation gets it, named by the table's path.</summary>
public sealed record JsonFile(string fileName, string jsonData);
