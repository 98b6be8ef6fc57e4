namespace Zorpa;

/// <summary>The sounds of buttons that name none of their own.</summary>
public static class INT
{
    public const string ui_click_cancel = "ui_click_cancel";
    public const string ui_click_global = "ui_click_global";
}
