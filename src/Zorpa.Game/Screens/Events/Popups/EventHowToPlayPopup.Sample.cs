/*
 * Opens the popup through each of its two public SetData overloads, one for each type of event
 * master. Both samples fill the same help fields and differ in the number of bubbles: three give
 * three rows with two separators, two give two rows with one.
 */
using PB.Event;

namespace Zorpa;

public sealed partial class EventHowToPlayPopup
{
    public static class Sample
    {
        public static EventHowToPlayPopup Default() => SampleGame.Show<EventHowToPlayPopup>(popup => popup.SetData(new PBGostopEventMaster
        {
            HelpTitle = "#event_oak_help_title",
            HelpRuleImg = "eventpicture/howto_oak",
            HelpRuleTitle = "#event_oak_desc",
            HelpRuleDesc = "#event_oak_help_desc",
            HelpBubbleTitle = "#event_help_bubbles",
            HelpBubble = { "Ice", "Box", "Milk" },
        }));

        public static EventHowToPlayPopup Limited() => SampleGame.Show<EventHowToPlayPopup>(popup => popup.SetData(new PBLimitRewardEventMaster
        {
            HelpTitle = "#event_ice_help_title",
            HelpRuleImg = "eventpicture/howto_ice",
            HelpRuleTitle = "#event_ice_help_rule",
            HelpRuleDesc = "#event_ice_help_desc",
            HelpBubbleTitle = "#event_help_bubbles",
            HelpBubble = { "Ice", "Chain" },
        }));
    }
}
