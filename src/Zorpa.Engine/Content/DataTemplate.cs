namespace Zorpa.Engine;

/// <summary>Behaviour data of which everybody gets an own copy, to change at will.</summary>
public sealed class DataTemplate
{
    private readonly Plan _plan;

    internal DataTemplate(Plan plan) => _plan = plan;

    public T Make<T>() => (T)_plan.Make(Host.Current);
}
