/*
 * Holds destroyed objects in order until Host.StepOnce empties it; whatever a burial adds to the
 * queue meanwhile is buried in the same call.
 */
namespace Zorpa.Engine;

/// <summary>What was destroyed in this step, until the step ends.</summary>
internal sealed class Graveyard
{
    private readonly Queue<EngineObject> _gone = new();

    public void Add(EngineObject thing) => _gone.Enqueue(thing);

    public void Empty()
    {
        while (_gone.TryDequeue(out var thing))
        {
            if (thing is SceneObject scene) scene.Bury();
            if (thing is not Component component) continue;
            component.Bury();
            component.Object.Forget(component);
        }
    }
}
