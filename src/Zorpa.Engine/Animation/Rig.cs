namespace Zorpa.Engine;

/// <summary>The parts of an object that a set of clips knows by name.</summary>
internal sealed class Rig(Animator animator, ClipSet clips)
{
    /// <summary>By their place in <see cref="ClipSet.Parts"/>; null until a clip touches them.</summary>
    private readonly AnimatedPart?[] _parts = new AnimatedPart?[clips.Parts.Count];

    /// <summary>Parts that the clip doesn't touch go back to how they were authored.</summary>
    public void Take(Clip clip)
    {
        for (var place = 0; place < _parts.Length; place++)
        {
            var wanted = place < clip.Parts.Length ? clip.Parts[place] : null;
            if (wanted is not null) Find(place, wanted)?.Take(wanted);
            else if (_parts[place] is { Exists: true } part) part.Take(null);
        }
    }

    /// <summary>Puts everything back to how it was authored, at once.</summary>
    public void Release()
    {
        foreach (var part in _parts)
            if (part is { Exists: true }) part.Take(null);
        Show(0, 1);
    }

    /// <param name="time">Inside of the clip.</param>
    /// <param name="arrival">How far the look before has given way to the clip's.</param>
    public void Show(float time, float arrival)
    {
        foreach (var part in _parts)
            if (part is { Exists: true }) part.Show(time, arrival);
    }

    /// <summary>A name alone is found wherever it hangs, so clips outlive changes in how a rig is put together.</summary>
    public static SceneObject? Seek(SceneObject root, string path)
    {
        if (root.At(path) is { } thing) return thing;
        foreach (var child in root.Children)
            if (child.FindNamed(path, withInactive: true) is { } found) return found;
        return null;
    }

    private AnimatedPart? Find(int place, ClipPart wanted)
    {
        ref var part = ref _parts[place];
        if (part is { Exists: true }) return part;

        var path = clips.Parts[place];
        part = Seek(animator.Object, path) is { } thing ? new AnimatedPart(animator, thing) : null;
        if (part is null && !wanted.IsOptional)
            animator.Complain($"has no \"{path}\", which the clips \"{clips.Name}\" touch; add it, or write optional=\"true\" there.");
        if (part is { HasColour: false } && wanted.HasColour)
            animator.Complain($"can't fade or tint \"{path}\", which has neither a Group nor anything drawn.");
        return part;
    }
}
