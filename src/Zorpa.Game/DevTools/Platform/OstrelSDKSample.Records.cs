/*
 * Turns notification records into indented text for a person to read. The overloads are told apart
 * by their parameter: app info and notices hand their extras to the one for maps, and a banner
 * hands both of its buttons to the one for buttons. The text is built from the getters at the
 * moment of the call, and nothing is kept.
 */
using Zorpa.Sdk;

namespace Zorpa;

// What the platform's records say, one line for each thing.
public sealed partial class OstrelSDKSample
{
    private static string TextOf(NotificationAppInfo info) =>
        $"{{\n\tversion: {info.getVersion()},\n\tmarketAppLink: {info.getMarketAppLink()},\n"
        + $"\tmarketBrowserLink: {info.getMarketBrowserLink()},\n\textras: {{\n{TextOf(info.getExtras(), "\t\t")}\t}}\n}}";

    /// <summary>
    /// With two dollar signs a double brace opens a value, so the triple one at the extras prints a
    /// brace first. The empty line at the end leaves a line break after the entry, so that entries
    /// can be joined as they are.
    /// </summary>
    private static string TextOf(NotificationInfo notice, int index) => $$"""
        	[{{index}}]{		 noticeId:      {{notice.getNoticeId()}},
        		 revision:      {{notice.getRevision()}},
        		 status:        {{notice.getStatus()}},
        		 type:          {{notice.getType()}},
        		 title:         {{notice.getTitle()}},
        		 content:       {{notice.getContent()}},
        		 contentUrl:    {{notice.getContentUrl()}},
        		 format:        {{notice.getFormat()}},
        		 immediately:   {{notice.getImmediately()}},
        		 startupOnly:   {{notice.getStartupOnly()}},
        		 repeat:        {{notice.getRepeat()}},
        		 interval:      {{notice.getInterval()}},
        		 buttonType:    {{notice.getBtnType()}},
        		 marketAppLink: {{notice.getMarketAppLink()}},
        		 open:          {{notice.getOpen()}},
        		 close:         {{notice.getClose()}},
        		 link:          {{notice.getLink()}},
        		 extras:        {{{TextOf(notice.getExtras(), "\t\t\t")}}		 }
        	},

        """;

    private static string TextOf(NotificationBannerInfo banner, int index) => $$"""
        	[{{index}}] {		 viewId:               {{banner.getViewId()}},
        		 backgroundColor:      {{banner.getBackgroundColor().toJson()}},
        		 titleText:            {{banner.getTitleText()}},
        		 titleColor:           {{banner.getTitleColor().toJson()}},
        		 descriptionText:      {{banner.getDescriptionText()}},
        		 descriptionColor:     {{banner.getDescriptionColor().toJson()}},
        		 bannerType:           {{banner.getBannerType()}},
        		 contentUrl:           {{banner.getContentUrl()}},
        		 buttonInfo1:          {{TextOf(banner.getButtonInfo1())}},
        		 buttonInfo2:          {{TextOf(banner.getButtonInfo2())}},
        	},

        """;

    /// <summary>
    /// Without an empty line at the end the text stops at its brace, because the banner puts a
    /// comma right behind it.
    /// </summary>
    private static string TextOf(NotificationBannerButtonInfo button) => $$"""
        {			 buttonText:       {{button.getButtonText()}},
        			 buttonUrl:        {{button.getButtonUrl()}}
        			 buttonTextColor:  {{button.getButtonTextColor().toJson()}}
        		}
        """;

    /// <summary>
    /// The last pair ends with a comma and a line break too, so a brace that follows it starts a
    /// new line. An empty map adds nothing.
    /// </summary>
    private static string TextOf(StringStringMap extras, string indent) =>
        string.Concat(extras.Select(extra => $"{indent}{extra.Key}: {extra.Value},\n"));
}
