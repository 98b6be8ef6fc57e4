/*
 * Walks a fixed table of start times beside the film. Play and Stop merely switch the object on
 * and off, and it is being enabled that starts the routine, from the first line of the table.
 */
using System.Collections;

namespace Zorpa;

/// <summary>What the film says, one line after the other.</summary>
public sealed class IntroSubtitle : Component
{
    /// <summary>From which second on. Without words, nothing is seen.</summary>
    private static readonly (float From, string Words)[] Lines =
    [
        (0, ""),
        (3, "#intro_script0"),
        (5, "#intro_script1"),
        (7, "#intro_script2"),
        (14, "#intro_script3"),
        (17, "#intro_script4"),
        (19, ""),
        (26, "#intro_script5"),
    ];

    [Authored] private SceneObject _background = null!;
    [Authored] private Text _text = null!;

    public void Play() => Object.IsActive = true;

    public void Stop() => Object.IsActive = false;

    protected override void OnEnabled() => Run(Speak());

    private IEnumerator Speak()
    {
        var time = 0f;
        foreach (var (from, words) in Lines)
        {
            // The table holds start times, so the wait is the difference: from 7 to 14 it lasts 7
            // seconds. This needs ascending times, since an earlier one would be shown at once.
            if (from > time) yield return Util.WaitForSeconds(from - time);
            time = from;
            _background.IsActive = words != "";
            _text.Value = Localizator.ToLocalString(words);
        }
    }
}
