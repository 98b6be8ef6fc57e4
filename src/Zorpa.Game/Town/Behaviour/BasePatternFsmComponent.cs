namespace Zorpa;

/// <summary>Something that a visitor does of its own accord.</summary>
public abstract class BasePatternFsmComponent : BaseFsmComponent
{
    /// <summary>How much a visitor wants to do this.</summary>
    public int Desire { get; private set; }

    /// <summary>How much more with every other thing that it does instead.</summary>
    protected abstract int Frequency { get; }

    public override void OnFsmStartThis() => Desire = 0;

    public override void OnFsmStartOther() => Desire += Frequency;
}
