namespace Zorpa.Engine;

/// <summary>
/// What players still see of an object that was switched off: a copy of its looks, which a clip lets go. For everybody else
/// the object is off at once, and nobody finds, counts or touches the copy.
/// </summary>
public sealed class Afterimage : Component
{
    private SceneObject _source = null!;
    private SceneObject? _parent;
    private Animator _animator = null!;

    /// <summary>It lies right behind this object, whether that is seen or not.</summary>
    internal SceneObject Place { get; private set; } = null!;

    /// <summary>Nothing of it is seen any more, or the object itself is back in its place.</summary>
    internal bool IsOver => _animator.HasSettled || _source.IsActiveInTree && IsInPlaceOf(_source);

    /// <summary>Seconds in which something of it will be seen.</summary>
    internal float TimeLeft => _animator.Length * (1 - _animator.Progress);

    /// <summary>Leaves one of an object that is about to be switched off, unless it came in this very step and nobody saw it.</summary>
    /// <param name="place">The object right behind which it lies; without any, its own place until it comes back there.</param>
    public static void Leave(SceneObject thing, ClipSet clips, string state, SceneObject? place = null)
    {
        if (!thing.IsActiveInTree || thing.ChangedActivityIn == thing.Host.Clock.Step) return;
        if (place is null) Of(thing)?.Object.Destroy();
        var stand = SceneObject.Detached("Afterimage", thing.Host);
        stand.Add<Group>().CatchesTouches = false;
        Copy(thing, stand, null);
        var (afterimage, animator) = (stand.Add<Afterimage>(), stand.Add<Animator>());
        (afterimage._source, afterimage._parent, afterimage._animator) = (thing, thing.Parent, animator);
        afterimage.Place = place ?? thing;
        (animator.Clips, animator.FirstState) = (clips, state);
        thing.Host.Scenes.Afterimages.Adopt(stand);
    }

    /// <summary>The one that an object left in its own place, or went with.</summary>
    internal static Afterimage? Of(SceneObject thing)
    {
        var all = thing.Host.Scenes.Afterimages.RootList;
        for (var source = all.Count == 0 ? null : thing; source is not null; source = source.Parent)
            foreach (var stand in all)
                if (stand.Get<Afterimage>() is { } afterimage && afterimage.IsInPlaceOf(source)) return afterimage;
        return null;
    }

    /// <summary>An interface goes along with the camera, and so does what is still seen of it.</summary>
    internal void Follow()
    {
        if (_parent.Exists()) Transform.PlaceInWorld(_parent.Transform.World);
    }

    protected override void OnLateUpdate()
    {
        if (IsOver) Object.Destroy();
    }

    private bool IsInPlaceOf(SceneObject thing) => _source == thing && Place == thing;

    /// <param name="canvas">The one around the thing that goes with it, whose layer its looks keep.</param>
    private static void Copy(SceneObject thing, SceneObject parent, Canvas? canvas)
    {
        canvas = thing.Get<Canvas>() ?? canvas;
        var copy = new SceneObject(thing.Name, parent);
        if (thing.Area is { } area)
        {
            var own = copy.Add<Area>();
            (own.Pivot, own.SizeDelta) = (area.Pivot, area.Size);
        }
        copy.Transform.StandLike(thing.Transform);
        foreach (var component in thing.Components)
        {
            if (component is not (Drawable or Group or Mask or SortingGroup) || !component.Exists()) continue;
            var look = (Component)AuthoredType.Of(component.GetType()).Copy(component);
            look.IsEnabled = component.IsEnabled;
            if (canvas is not null && look is Drawable { DrawingLayer: "" } drawable)
                (drawable.DrawingLayer, drawable.Order) = (canvas.DrawingLayer, canvas.Order + drawable.Order);
            if (canvas is not null && look is SortingGroup { DrawingLayer: "" } group)
                (group.DrawingLayer, group.Order) = (canvas.DrawingLayer, canvas.Order + group.Order);
            copy.Add(look);
            if (component is Particles particles) ((Particles)look).TakeOver(particles);
        }
        foreach (var child in thing.Children)
            if (child.IsActive && child.Exists()) Copy(child, copy, canvas);
    }
}
