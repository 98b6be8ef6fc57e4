using Zorpa;

var commands = new Dictionary<string, ICommand>
{
    ["play"] = new PlayCommand(),
};

try
{
    if (args is ["help", ..]) return Help();
    return args is [var name, .. var words] && commands.TryGetValue(name, out var command)
        ? await command.Run(words)
        : await commands["play"].Run(args);
}
catch (Exception error) when (error is UsageException or WindowException or ContentException)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}

int Help()
{
    foreach (var (name, command) in commands) Console.WriteLine($"zorpa {name} {command.Help}\n");
    return 0;
}
