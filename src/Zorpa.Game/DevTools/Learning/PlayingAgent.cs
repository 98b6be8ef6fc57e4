namespace Zorpa;

/// <summary>Plays with what was learned, and learns nothing more.</summary>
public sealed class PlayingAgent(Folder folder) : LearningAgent(folder)
{
    public override void Init()
    {
        BuildNeurons();
        LoadPolicy();
    }
}
