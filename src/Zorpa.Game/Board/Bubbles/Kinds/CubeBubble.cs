namespace Zorpa;

/// <summary>
/// A cube of one to three faces, each in the colour of a friend. A face springs off when such a friend pops on its side,
/// and the cube goes with the last one.
/// </summary>
public partial class CubeBubble : Bubble
{
    /// <summary>The friends that it waits for, one on each face that there can be.</summary>
    [Authored] private List<SceneObject> _friends = [];

    private readonly List<CubeDimension> _dimensions = [];

    public override void Active()
    {
        base.Active();
        SetDimension(Value);
    }

    /// <summary>Whether a bubble of that colour takes a face along when it pops there.</summary>
    public bool IsWaitingFor(BubbleID? colour, Pos3 direction) => _dimensions.Exists(face => face.IsWaitingFor(colour, direction));

    /// <summary>Pops the faces of that colour that look there.</summary>
    public void RenewCube(BubbleID? colour, Pos3 direction, float delay)
    {
        foreach (var face in _dimensions)
        {
            if (!face.IsWaitingFor(colour, direction)) continue;
            face.IsPopped = true;
            DelayedAction(face.PlayPop, delay);
        }
    }

    /// <summary>No face is left.</summary>
    public bool IsCompleted() => _dimensions.TrueForAll(face => face.IsPopped);

    private void SetDimension(int value)
    {
        var shape = GetPos3ListFromValue(value);
        var colours = GetRandomBubbleColors(shape.Count);
        _dimensions.Clear();
        for (var i = 0; i < _friends.Count; i++)
        {
            _friends[i].IsActive = i < shape.Count;
            if (i < shape.Count) _dimensions.Add(new CubeDimension(colours[i], shape[i], Object, _friends[i]));
        }
    }
}
