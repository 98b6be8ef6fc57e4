using Zorpa.Bench;

// "board" prints the three numbers that decide whether the game feels quick; anything else is for BenchmarkDotNet.
if (args is ["board", ..]) new FullBoard().Report();
else BenchmarkDotNet.Running.BenchmarkSwitcher.FromAssembly(typeof(FullBoard).Assembly).Run(args);
