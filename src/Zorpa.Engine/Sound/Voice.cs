/*
 * Mixes one sound into two buffers, with a gain that moves along a ramp. Turn, Hold and End set
 * where the gain goes, and AddTo carries it out sample by sample. When the sound or its last fade
 * is over, AddTo sets Id back to 0.
 */
namespace Zorpa.Engine;

/// <summary>One sound that plays in the mixer.</summary>
internal sealed class Voice
{
    private readonly SoundReader _reader = new();
    private Ramp _gain;
    private bool _isEnding;
    private bool _isHeld;

    /// <summary>0 while it has nothing to play.</summary>
    public uint Id { get; private set; }

    public bool IsMusic { get; private set; }

    public void Start(uint id, Sound sound, bool isMusic, float gain, float seconds)
    {
        (Id, IsMusic, _isEnding, _isHeld) = (id, isMusic, false, false);
        _reader.Open(sound);
        _gain = new Ramp(seconds > 0 ? 0 : gain);
        _gain.MoveTo(gain, seconds);
    }

    public void Turn(float gain, float seconds)
    {
        // Once it is ending, a later turn can't bring it back.
        if (_isEnding) return;
        _isHeld = false;
        _gain.MoveTo(gain, seconds);
    }

    /// <summary>Falls silent, and waits there until it is turned again.</summary>
    public void Hold(float seconds)
    {
        Turn(0, seconds);
        // Set after Turn, which clears it.
        _isHeld = true;
    }

    public void End(float seconds)
    {
        Turn(0, seconds);
        _isEnding = true;
    }

    /// <summary>Adds its next samples to what is there.</summary>
    public void AddTo(Span<float> left, Span<float> right)
    {
        while (left.Length > 0)
        {
            // The reader isn't touched here, so the sound later goes on from this place.
            if (_isHeld && _gain.IsStill) return;
            if (_isEnding && _gain.IsStill || !_reader.Read(left.Length, out var fromLeft, out var fromRight))
            {
                Id = 0;
                // Lets go of the sound and disposes its feed.
                _reader.Open(null);
                return;
            }
            for (var i = 0; i < fromLeft.Length; i++)
            {
                var gain = _gain.Next();
                left[i] += gain * fromLeft[i];
                right[i] += gain * fromRight[i];
            }
            // Read gives less than asked at the end of a block, so the rest takes another round.
            left = left[fromLeft.Length..];
            right = right[fromLeft.Length..];
        }
    }
}
