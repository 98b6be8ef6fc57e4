namespace Zorpa;

/// <summary>The map of a stage.</summary>
[Later("templates, cells and colours")]
public sealed class QuentaStage : Message;
