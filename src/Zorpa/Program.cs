/*
 * Runs the command that the first argument names with the words after it and returns its result as
 * exit code; failures of the listed kinds become a message on the error stream and exit code 1.
 */
using Zorpa;

var commands = new Dictionary<string, ICommand>
{
    ["play"] = new PlayCommand(),
    ["look"] = new LookCommand(),
    ["autoplay"] = new AutoPlayCommand(),
};

try
{
    if (args is ["help", ..] || args.Contains("--help")) return Help();
    // Arguments that name no command, or none at all, go whole to play.
    return args is [var name, .. var words] && commands.TryGetValue(name, out var command)
        ? await command.Run(words)
        : await commands["play"].Run(args);
}
catch (Exception error) when (error is UsageException or WindowException or ContentException or InvalidDataException or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}

int Help()
{
    foreach (var command in commands.Values) Console.WriteLine($"zorpa {command.Help}\n");
    return 0;
}
