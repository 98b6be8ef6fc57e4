namespace Zorpa;

/// <summary>A stage map of any age.</summary>
public interface IQuentaStageConverter
{
    /// <summary>The same map in the present format.</summary>
    QuentaStage ToQuentaStage();
}
