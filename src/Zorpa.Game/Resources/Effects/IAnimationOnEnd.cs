namespace Zorpa;

/// <summary>Wants to know when the clip of its object, or of one below, has ended.</summary>
public interface IAnimationOnEnd
{
    void OnEnd();
}
