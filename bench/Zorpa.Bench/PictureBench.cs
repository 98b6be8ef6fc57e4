/*
 * Frame for benchmarks that compare a step alone with a step and its picture. A subclass opens the
 * host and may act before each step; the difference between the two results is what drawing costs.
 */
using BenchmarkDotNet.Attributes;

namespace Zorpa.Bench;

/// <summary>Measures what a step costs, and what a step costs with its picture.</summary>
[MemoryDiagnoser]
public abstract class PictureBench
{
    private Host _host = null!;
    private HiddenWindow _window = null!;
    private GlTarget _target = null!;

    private (int X, int Y) Size => ((int)_host.Display.Size.X, (int)_host.Display.Size.Y);

    [GlobalSetup]
    public void Begin()
    {
        _host = Open();
        // Takes its size from the host's display, so the host has to be open by now.
        _window = new HiddenWindow(Size.X, Size.Y);
        _target = new GlTarget(HiddenWindow.FindProcedure);
        // One round beforehand keeps the work of the first picture out of the measurement.
        StepAndPicture();
    }

    [Benchmark]
    public void Step()
    {
        Act();
        _host.Step();
    }

    [Benchmark]
    public void StepAndPicture()
    {
        Step();
        if (_target.Draw(_host, Size.X, Size.Y)) _target.Copy();
        _window.Finish();
    }

    [GlobalCleanup]
    public void Close()
    {
        // The target goes while the window's context still exists.
        _target.Dispose();
        _window.Dispose();
        _host.Dispose();
    }

    protected abstract Host Open();

    /// <summary>What happens before each step.</summary>
    protected virtual void Act() { }
}
