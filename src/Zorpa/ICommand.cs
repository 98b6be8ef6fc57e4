namespace Zorpa;

/// <summary>Something the program can be asked to do: zorpa look …</summary>
internal interface ICommand
{
    /// <summary>How to write it, and what comes of it.</summary>
    string Help { get; }

    /// <summary>Does it; the exit code.</summary>
    Task<int> Run(string[] words);
}
