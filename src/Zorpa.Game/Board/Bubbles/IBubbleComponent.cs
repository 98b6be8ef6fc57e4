/*
 * Lets a component act on a bubble, with untyped arguments matched by position.
 */
namespace Zorpa;

public interface IBubbleComponent
{
    void DoAction(Bubble bubble, object?[] args);
}
