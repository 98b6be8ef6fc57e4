namespace Zorpa.Engine;

/// <summary>A control that the player can be busy with: a field while he types, a list while it is open.</summary>
internal interface IFocused
{
    SceneObject Object { get; }

    void OnFocusLost();
}
