namespace Zorpa;

/// <summary>One file of a resource list.</summary>
/// <param name="fileName">Where it lies below the storage folder, and below the server's: "bundles/ui".</param>
/// <param name="checksum">xxHash32 of its content.</param>
/// <param name="size">In bytes.</param>
public readonly record struct ResourceInfo(string fileName, uint checksum, long size)
{
    public bool IsValid => !string.IsNullOrEmpty(fileName) && checksum != 0 && size > 0;

    public static ResourceInfo Create(string fileName, uint checksum, long size) => new(fileName, checksum, size);
}
