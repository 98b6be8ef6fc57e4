/*
 * Moves the arrow and the hand of the current step and keeps the template it lifts above the
 * darkness. InitTutorialView runs AdjustArrowAndHand as _pointing, which reads _currentComponent
 * and places the active holders anew each frame until another step takes over. ShowUIArrow ends
 * that routine and places the arrow once. _activeTemplate holds at most one template, since
 * SetTemplateObj destroys the former one first.
 */
using System.Collections;
using System.Numerics;

namespace Zorpa;

// The arrow, the hand, and what a step lifts above the darkness.
public sealed partial class TutorialView
{
    private const string HoldAnimation = "Hold";

    [Authored] private Canvas _templateHolder = null!;
    [Authored] private SceneObject _worldArrowHolder = null!;
    [Authored] private SceneObject _uiArrowHolder = null!;
    [Authored] private Area _uiArrow = null!;
    [Authored] private SceneObject _uiHandHolder = null!;

    private SceneObject? _activeTemplate;
    private Routine? _pointing;

    /// <summary>At a place in the world.</summary>
    public void ShowUIArrow(Vector3 position)
    {
        // The routine would draw the arrow back to the step's own place in its next round. Without
        // it the hand isn't moved either.
        _pointing?.Stop();
        _uiArrowHolder.IsActive = true;
        PointFrom(0, position, 0);
    }

    public void HideArrow()
    {
        UIManager.FadeAway(_worldArrowHolder);
        UIManager.FadeAway(_uiArrowHolder);
    }

    public void HideHand() => UIManager.FadeAway(_uiHandHolder);

    /// <summary>Shows what belongs to the step. It goes with it.</summary>
    public void SetTemplateObj(TutorialTemplate template)
    {
        RemoveTemplate();
        _activeTemplate = template.Object;
        _activeTemplate.SetParent(_templateHolder.Object, keepWorld: false);
        _activeTemplate.SiblingIndex = int.MaxValue;
        _activeTemplate.Transform.LocalScale = Vector3.One;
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

    /// <summary>One step later, when everything has found its place. What the step speaks of may move, and so may the camera.</summary>
    private IEnumerator AdjustArrowAndHand()
    {
        yield return null;
        if (_currentComponent is not { } step) yield break;
        _uiArrowHolder.IsActive = step.ArrowType is TutorialArrowType.NormalTouch_UI or TutorialArrowType.NormalTouch_UI_With_WorldPos;
        _worldArrowHolder.IsActive = step.ArrowType == TutorialArrowType.NormalTouch_World;
        _uiHandHolder.IsActive = step.HandType != TutorialHandType.None;
        if (step.HandType == TutorialHandType.Hand_With_Gauge) _uiHandHolder.Find<Animator>()?.Play(HoldAnimation);
        // The same step shown again keeps this true, so InitTutorialView must stop the old routine
        // before it starts another.
        while (_currentComponent == step)
        {
            if (_uiArrowHolder.IsActive) PointFrom(step);
            if (_worldArrowHolder.IsActive) Point(_worldArrowHolder, step.GetArrowPos() + step.ArrowDistance, step.ArrowAngle);
            if (_uiHandHolder.IsActive) Point(_uiHandHolder, step.GetHandPos() + step.HandDistance, step.HandAngle);
            yield return null;
        }
    }

    private void PointFrom(TutorialComponent step)
    {
        // Only Y counts here, in lengths of the arrow; otherwise the whole distance is added to
        // the position.
        if (step.ArrowType == TutorialArrowType.NormalTouch_UI) PointFrom(step.ArrowDistance.Y, step.GetArrowPos(), step.ArrowAngle);
        else PointFrom(0, step.GetArrowPos() + step.ArrowDistance, step.ArrowAngle);
    }

    /// <param name="distance">Of the tip, in lengths of the arrow.</param>
    private void PointFrom(float distance, Vector3 position, float angle)
    {
        // Counted from the arrow's lower edge: a distance of 0.5 gives a pivot of (0.5, -0.5),
        // half a length off the tip, and 0 puts the tip on the point.
        _uiArrow.Pivot = new Vector2(0.5f, -distance);
        Point(_uiArrowHolder, position, angle);
    }

    private static void Point(SceneObject holder, Vector3 position, float angle)
    {
        // The holder keeps its own depth, whatever the depth of its target.
        holder.Transform.Position = position with { Z = holder.Transform.Position.Z };
        holder.Transform.LocalAngle = angle;
    }
}
