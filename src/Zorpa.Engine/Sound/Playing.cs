namespace Zorpa.Engine;

/// <summary>A posted event while it sounds.</summary>
/// <param name="Softness">Decibels by which it is softer than usual.</param>
/// <param name="Begun">Seconds on the clock of <see cref="Sounds"/>.</param>
internal sealed record Playing(uint Id, SoundEvent Event, SoundTake Take, SceneObject? Emitter, float Softness, double Begun)
{
    /// <summary>For music that has several.</summary>
    public uint Beginning { get; init; }

    /// <summary>When its guest is heard next.</summary>
    public double GuestTime { get; set; }

    public bool IsEndless => Take.Seconds == 0;
}
