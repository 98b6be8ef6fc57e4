/*
 * Explains an event with the texts, picture and bubbles named in its master. The two public
 * SetData overloads take unrelated master types with the same help fields and hand these to the
 * private one, which localizes the texts, loads the picture in a routine and rebuilds the bubble
 * rows from templates. The popup can be filled again for another event, so each call first clears
 * what the last one left.
 */
using System.Numerics;
using PB.Event;

namespace Zorpa;

/// <summary>The rules of an event, and what stands in the way there.</summary>
[Bundleable("Home_P_HowToPlay")]
public sealed partial class EventHowToPlayPopup : BaseUI
{
    [Authored] private Text _title = null!;
    [Authored] private Text _ruleTitle = null!;
    [Authored] private Image _rulePicture = null!;
    [Authored] private Text _rule = null!;
    [Authored] private Text _bubbleTitle = null!;
    [Authored] private ScrollView _scroll = null!;
    [Authored] private SceneObject _bubbles = null!;
    [Authored] private ObjectTemplate _bubble = null!;
    [Authored] private ObjectTemplate _separator = null!;

    /// <summary>
    /// Kept so that the next SetData can stop it; null until the first call.
    /// </summary>
    private Routine? _loading;

    public void SetData(PBLimitRewardEventMaster master) => SetData(
        master.HelpTitle, master.HelpRuleTitle, master.HelpRuleImg, master.HelpRuleDesc, master.HelpBubbleTitle, master.HelpBubble);

    public void SetData(PBGostopEventMaster master) => SetData(
        master.HelpTitle, master.HelpRuleTitle, master.HelpRuleImg, master.HelpRuleDesc, master.HelpBubbleTitle, master.HelpBubble);

    private void SetData(string title, string ruleTitle, string rulePicture, string rule, string bubbleTitle, IReadOnlyList<string> bubbles)
    {
        _title.Value = Localizator.ToLocalString(title);
        _ruleTitle.Value = Localizator.ToLocalString(ruleTitle);
        _rule.Value = Localizator.ToLocalString(rule);
        _bubbleTitle.Value = Localizator.ToLocalString(bubbleTitle);
        // The picture of another event may still be on its way.
        _loading?.Stop();
        // Emptied at once, so that the last event's picture isn't seen beside the new texts while
        // the new one loads.
        _rulePicture.Sprite = null;
        _loading = Run(ImageLoader.UpdateImage(_rulePicture, rulePicture));
        _bubbles.DestroyChildren();
        for (var i = 0; i < bubbles.Count; i++)
        {
            // Separators stand only between rows: three bubbles get two, a single one gets none.
            if (i > 0) _separator.Instantiate(_bubbles);
            _bubble.Instantiate(_bubbles).Need<EventHowToPlayListItem>().SetData(bubbles[i]);
        }
        _scroll.Position = Vector2.UnitY;
    }
}
