namespace Zorpa;

/// <summary>An obstacle that only helps those who draw the town: it is gone before a map is made.</summary>
public sealed class NavObstacleHelper : Component
{
    public void Renew() => Object.IsActive = false;
}
