using System.Numerics;

namespace Zorpa;

/// <summary>The path-walker, who strolls over the board and eats every cell on its way.</summary>
public class PackmanBubble : Bubble
{
    private const float EffectTime = 1.2f;

    /// <summary>Degrees that it leans back or forward to look up or down.</summary>
    private const float Lean = 30;

    /// <summary>What is turned to where it goes.</summary>
    [Authored] private SceneObject _figure = null!;

    [Authored] private SortingGroup _pictures = null!;

    private BaseAnimatingSprite? _popEffect;
    private BaseAnimatingSprite? _plate;

    /// <summary>What stays behind where it leaves for its next bite.</summary>
    public void PlayPopEffect()
    {
        _popEffect ??= Make("PackMan_FX");
        _popEffect.Active();
        _popEffect.Transform.Position = Transform.Position;
        _popEffect.PlayAnimation("Pop");
        Util.DelayedAction(_popEffect.Deactive, EffectTime);
    }

    /// <summary>Looks at what it eats at the end of this turn, and lays its plate there; null when that is nothing.</summary>
    public void LookForwardTo(Pos3? place)
    {
        _plate?.Deactive();
        if (place is not { } next) return;
        _plate ??= Make("PackMan_Plate");
        _plate.Active();
        _plate.Transform.LocalPosition = next.ToVector3();
        _plate.PlayAnimation("Appear");

        var way = Vector3.Normalize(next.ToVector3() - Pos3.ToVector3());
        var side = way.X < 0 ? -1 : way.X > 0 ? 1 : MathF.Sign(_figure.Transform.LocalScale.X);
        _figure.Transform.LocalScale = new Vector3(side, 1, 1);
        _figure.Transform.LocalAngle = way.Y * Lean * side;
    }

    public override void Deactive()
    {
        base.Deactive();
        _plate?.Deactive();
    }

    public override void SetSort(string layerName) => _pictures.DrawingLayer = layerName;

    public override void PullUpToHigherLayer() => SetSort(GetHigherLayerName(_pictures.DrawingLayer));

    public override void RestoreHigherOrder() => SetSort(GetNormalLayerName(_pictures.DrawingLayer));

    /// <summary>It lies on the board, and stays there when the walker goes on.</summary>
    private static BaseAnimatingSprite Make(string name)
    {
        var thing = QuentaResources.SpecialBubbleAnimatingSprite($"{BubbleType.PackMan}", name)!;
        thing.Object.SetParent(Game.Grid.Object, keepWorld: false);
        thing.Deactive();
        return thing;
    }
}
