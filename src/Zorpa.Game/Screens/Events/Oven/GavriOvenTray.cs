namespace Zorpa;

/// <summary>What so many wins in a row have baked, side by side in the pictures below.</summary>
public sealed class GavriOvenTray : Component
{
    public void Show(int wins)
    {
        var bread = EventManager.GetGavriOvenRewardIds(wins);
        Object.IsActive = bread.Count > 0;
        var pictures = Object.FindAll<Image>(withInactive: true);
        for (var i = 0; i < pictures.Count; i++)
        {
            pictures[i].Object.IsActive = i < bread.Count;
            if (i < bread.Count) pictures[i].Sprite = QuentaResources.Thumbnail(bread[i].ItemId, 1);
        }
    }
}
