using System.Collections;
using System.Numerics;

namespace Zorpa;

// The arrow, the hand, and what a step lifts above the darkness.
public sealed partial class TutorialView
{
    [Authored] private Canvas _templateHolder = null!;
    [Authored] private SceneObject _worldArrowHolder = null!;
    [Authored] private SceneObject _uiArrowHolder = null!;
    [Authored] private Area _uiArrow = null!;
    [Authored] private SceneObject _uiHandHolder = null!;

    private SceneObject? _activeTemplate;

    /// <summary>One step later, when everything has found its place.</summary>
    public IEnumerator AdjustArrowAndHand()
    {
        yield return null;
        if (_currentComponent is not { } step) yield break;
        switch (step.ArrowType)
        {
            case TutorialArrowType.NormalTouch_UI:
                PointFrom(step.ArrowDistance.Y, step.GetArrowPos(), step.ArrowAngle);
                break;
            case TutorialArrowType.NormalTouch_UI_With_WorldPos:
                PointFrom(0, step.GetArrowPos() + step.ArrowDistance, step.ArrowAngle);
                break;
            case TutorialArrowType.NormalTouch_World:
                Point(_worldArrowHolder, step.GetArrowPos() + step.ArrowDistance, step.ArrowAngle);
                break;
        }
        if (step.HandType == TutorialHandType.Hand) Point(_uiHandHolder, step.GetHandPos() + step.HandDistance, step.HandAngle);
    }

    /// <summary>At a place in the world.</summary>
    public void ShowUIArrow(Vector3 position) => PointFrom(0, position, 0);

    public void HideArrow() => (_worldArrowHolder.IsActive, _uiArrowHolder.IsActive) = (false, false);

    public void HideHand() => _uiHandHolder.IsActive = false;

    /// <summary>Shows what belongs to the step. It goes with it.</summary>
    public void SetTemplateObj(TutorialTemplate template)
    {
        RemoveTemplate();
        _activeTemplate = template.Object;
        _activeTemplate.SetParent(_templateHolder.Object, keepWorld: false);
        _activeTemplate.SiblingIndex = int.MaxValue;
        _activeTemplate.Transform.LocalScale = Vector3.One;
    }

    /// <summary>Lifts something above the darkness, where it stays. Whoever lifts it takes it back.</summary>
    public void SetViewToTutorialLayer(SceneObject thing)
    {
        thing.SetParent(_templateHolder.Object, keepWorld: true);
        thing.SiblingIndex = int.MaxValue;
        thing.Transform.LocalScale = Vector3.One;
    }

    public void RemoveTemplate()
    {
        if (_activeTemplate.Exists()) _activeTemplate.Destroy();
        _activeTemplate = null;
    }

    public void HideTemplate()
    {
        if (_activeTemplate.Exists()) _activeTemplate.IsActive = false;
    }

    /// <summary>Behind what is lifted out of the town.</summary>
    public void PutDownTutorialTemplateLayer() => _templateHolder.DrawingLayer = SortingLayer.TUTORIAL;

    public void RestoreTutorialTemplateLayer() => _templateHolder.DrawingLayer = SortingLayer.TUTORIAL_COVER;

    /// <param name="distance">Of the tip, in lengths of the arrow.</param>
    private void PointFrom(float distance, Vector3 position, float angle)
    {
        _uiArrow.Pivot = new Vector2(0.5f, -distance);
        Point(_uiArrowHolder, position, angle);
    }

    private static void Point(SceneObject holder, Vector3 position, float angle)
    {
        holder.IsActive = true;
        holder.Transform.Position = position with { Z = holder.Transform.Position.Z };
        holder.Transform.LocalAngle = angle;
    }
}
