namespace Zorpa;

/// <summary>One of the pictures of <see cref="ImagePopup"/>.</summary>
public sealed class ImagePopupContentType : Component
{
    [Authored] private string _type = "";

    public string Type => _type;
}
