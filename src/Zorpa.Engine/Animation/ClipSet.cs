namespace Zorpa.Engine;

/// <summary>Clips by state name. Several rigs share one set: it finds their parts by name.</summary>
/// <remarks>
/// Clips are written relative to how a rig was authored, so one set fits rigs with different joints:
/// move (x,y or x,y,z in the units of the parent) and turn (degrees) are added to the place of a part;
/// scale, scaleX, scaleY, tint and alpha multiply what it has. 0 and 1 always mean "as drawn".
/// What a state doesn't touch goes back to how it was authored.
/// <code><![CDATA[
/// <clips name="character" fade="0.1">
///   <clip name="Idle" length="1.6" loop="true">
///     <scaleY of="body head" keys="0:1 0.8:1.04 1.6:1" ease="smooth"/>
///     <turn of="arm_front" keys="0:0 0.4:-12:outBack 1.6:0:inOut"/>
///     <show of="eyes_closed" keys="0:false 1.2:true 1.3:false" optional="true"/>
///     <call of="." method="Breathe" at="0.8"/>
///   </clip>
/// </clips>
/// ]]></code>
/// of: names of parts, wherever they hang, or their paths; "." is the object itself. optional: a rig may lack the part.
/// name, of a clip: several names, with blanks between them, make as many states that look alike.
/// fade, of a set or a clip: seconds in which the pose before flows over into the clip.
/// time="real": the clip runs while the game stands still. sprite takes names of sprites as keys; "/shut" is another look
/// of the picture that the part was authored with, and "/" that picture itself.
/// alpha fades the group of a part, or what is drawn there when it has none.
/// pace: units a second at which the feet of a walking figure don't slide.
/// </remarks>
public sealed class ClipSet
{
    /// <summary>A sprite's name that begins so is a look of the usual picture.</summary>
    internal const char Look = '/';

    private readonly Dictionary<string, Clip> _clips;

    internal ClipSet(string name, IReadOnlyList<string> parts, IEnumerable<Clip> clips)
    {
        Name = name;
        Parts = parts;
        _clips = clips.ToDictionary(clip => clip.Name);
    }

    public string Name { get; }
    public IReadOnlyCollection<string> States => _clips.Keys;

    /// <summary>Paths of everything that some clip touches; clips name them by their place in this list.</summary>
    internal IReadOnlyList<string> Parts { get; }

    public static ClipSet Read(AssetFile file) => new ClipReader(file).Read();

    internal Clip? Find(string state) => _clips.GetValueOrDefault(state);
}
