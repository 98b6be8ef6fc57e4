using Zorpa.Bench;

// "board" prints what a picture costs in motion and at rest, "stages" plays thirty of them and prints what
// each took; anything else is for BenchmarkDotNet.
if (args is ["board", ..]) new FullBoard().Report();
else if (args is ["stages", ..]) await StageRun.Report(args is [_, var count] ? int.Parse(count) : 30);
else BenchmarkDotNet.Running.BenchmarkSwitcher.FromAssembly(typeof(FullBoard).Assembly).Run(args);
