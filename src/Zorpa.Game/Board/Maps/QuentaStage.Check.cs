namespace Zorpa;

public sealed partial class QuentaStage
{
    /// <summary>Throws an <see cref="InvalidDataException"/> that names the field when no board can be built from this map.</summary>
    public void Check() => StageMapCheck.Run(this);
}
