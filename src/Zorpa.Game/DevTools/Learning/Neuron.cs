namespace Zorpa;

/// <summary>Adds up what reaches it, and passes on what is above zero.</summary>
/// <param name="observe">What it measures itself; null for one that only listens.</param>
internal sealed class Neuron(Func<float>? observe = null)
{
    private readonly List<(Neuron Next, float Weight)> _connections = [];
    private float _state;

    public void Connect(Neuron next, float weight) => _connections.Add((next, weight));

    public void Release() => _state = 0;

    public void Activate()
    {
        _state += observe?.Invoke() ?? 0;
        foreach (var (next, weight) in _connections) next._state += Math.Max(_state, 0) * weight;
    }

    public float GetCurrentState() => _state;
}
