namespace Zorpa;

/// <summary>What has appeared around one bubble, oldest first. It goes when the bubble goes.</summary>
internal sealed class GeneratedObjects : Component
{
    private readonly Queue<SceneObject> _objectList = [];

    public void Add(SceneObject thing)
    {
        if (thing.Find<Image>() is { } picture) picture.Order = _objectList.Count;
        _objectList.Enqueue(thing);
    }

    public void RemoveOldest()
    {
        if (_objectList.TryDequeue(out var oldest)) oldest.Destroy();
    }

    protected override void OnDisabled()
    {
        while (_objectList.Count > 0) RemoveOldest();
    }
}
