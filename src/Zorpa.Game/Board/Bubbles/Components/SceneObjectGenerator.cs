using System.Numerics;

namespace Zorpa;

/// <summary>Lets things appear around the bubble every few turns, and fade from the board some turns later.</summary>
public sealed class SceneObjectGenerator : BaseBubbleComponent
{
    /// <summary>Only what came with the program can appear: with a bundle, nothing does.</summary>
    [Authored] public string BundlePath = "";

    /// <summary>A template of ingame/others.</summary>
    [Authored] public string TemplateName = "";

    /// <summary>How far away at most.</summary>
    [Authored] public float radius;

    /// <summary>A new one after so many turns, again and again.</summary>
    [Authored] public int GenInterval;

    /// <summary>Each stays for so many turns. As long as the other interval or longer, it stays with the bubble.</summary>
    [Authored] public int RemoveInterval;

    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (bubble.Turn == 0 || GenInterval == 0) return;
        var made = bubble.Object.Get<GeneratedObjects>() ?? bubble.Object.Add<GeneratedObjects>();
        var turn = bubble.Turn % GenInterval;
        if (turn == 0 && Template() is { } template) Generate(template, bubble, made);
        if (turn == RemoveInterval) made.RemoveOldest();
    }

    private ObjectTemplate? Template() =>
        BundlePath == "" ? QuentaResources.GetResource<ObjectTemplate>($"ingame/others/{TemplateName}") : null;

    private void Generate(ObjectTemplate template, Bubble bubble, GeneratedObjects made)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(RandomHelper.Random(0, 360)));
        var distance = RandomHelper.Random(0, Math.Max((int)(radius * 100), 1)) * 0.01f;
        var grid = Game.Grid.Object;
        var thing = template.Instantiate(grid);
        thing.Transform.LocalPosition = grid.Transform.ToLocal(bubble.Transform.Position) + distance * new Vector3(sin, cos, -0.5f);
        made.Add(thing);
    }
}
