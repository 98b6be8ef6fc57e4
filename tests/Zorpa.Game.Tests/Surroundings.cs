namespace Zorpa.Tests;

/// <summary>Variables of the environment that have another value until this is disposed. All tests share them.</summary>
public sealed class Surroundings : IDisposable
{
    private readonly Dictionary<string, string?> _before;

    public Surroundings(string? value, params string[] names)
    {
        _before = names.ToDictionary(name => name, Environment.GetEnvironmentVariable);
        foreach (var name in names) Environment.SetEnvironmentVariable(name, value);
    }

    public void Dispose()
    {
        foreach (var (name, value) in _before) Environment.SetEnvironmentVariable(name, value);
    }
}
