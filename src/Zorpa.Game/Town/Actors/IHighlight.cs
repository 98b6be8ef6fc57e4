namespace Zorpa;

/// <summary>Can stand in the light while everything else lies in the dark.</summary>
public interface IHighlight
{
    /// <param name="targetId">The one that is meant shows itself selected.</param>
    void HighlightOn(string targetId);

    void HighlightOff();

    void HighlightEnd();
}
