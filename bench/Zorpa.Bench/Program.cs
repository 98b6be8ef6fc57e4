using Zorpa.Bench;

// "board" prints the three numbers that decide whether the game feels quick, "stages" plays thirty of them and prints what
// each took; anything else is for BenchmarkDotNet.
if (args is ["board", ..]) new FullBoard().Report();
else if (args is ["stages", ..]) await StageRun.Report(args is [_, var count] ? int.Parse(count) : 30);
else BenchmarkDotNet.Running.BenchmarkSwitcher.FromAssembly(typeof(FullBoard).Assembly).Run(args);
