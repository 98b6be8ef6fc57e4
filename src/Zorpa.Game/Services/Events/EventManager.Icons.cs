using PB.Enum;
using PB.Event;

namespace Zorpa;

// Which events have a picture at the sides of the town. Those that began last come first.
public static partial class EventManager
{
    private const int PopupIconCount = 4;

    public static void UpdateEventIcons()
    {
        UpdateSalesPopupEventIcon();
    }

    private static void UpdateSalesPopupEventIcon()
    {
        UIManager.ClearSideButton<HomeSalesButton>();
        foreach (var popup in GetValidPopupEvents().Where(popup => popup.HasHomeIcon()).NewestFirst().Take(PopupIconCount))
            if (popup.PopupType == PBPopupType.PopupSales) UIManager.AttachSideButton<HomeSalesButton>()?.SetData(popup);
    }
}
