using System.Globalization;

namespace Zorpa;

/// <summary>Which photos the player hasn't looked at yet, and which sets have been presented. Only this device knows.</summary>
public static class ListStorage
{
    private const string Photos = "photo", PhotoSets = "photoSet";

    private static Record Current => Host.Current.Service<Record>();

    /// <summary>Null until a player has signed in; then nothing can be remembered.</summary>
    private static Dictionary<string, List<string>>? Lists => Current.Lists;

    public static void Init(string key)
    {
        var file = new UserFile(key, "_list.save");
        Current.File = file;
        Current.Lists = file.Read<Dictionary<string, List<string>>>();
        if (Lists is not null) return;
        Current.Lists = [];
        if (file.Exists) Save();
    }

    public static void Save()
    {
        if (Lists is { } lists) Current.File?.Write(lists);
    }

    public static int GetNewPhotoCount() => Find(Photos)?.Count ?? 0;

    public static void AddNewPhoto(string photoId) => Add(Photos, photoId);

    public static bool IsNewPhoto(string photoId) => Find(Photos)?.Contains(photoId) ?? false;

    /// <summary>The player looked at it. A photo that was won twice stays new until the second look.</summary>
    public static void RemoveNewPhoto(string photoId)
    {
        Find(Photos)?.Remove(photoId);
        Save();
    }

    public static bool IsThemeShowed(int setNo) => Find(PhotoSets)?.Contains(TextOf(setNo)) ?? false;

    public static void SetThemeShowed(int setNo)
    {
        if (IsThemeShowed(setNo)) Save();
        else Add(PhotoSets, TextOf(setNo));
    }

    /// <summary>The player signed out.</summary>
    public static void Clear()
    {
        Lists?.Clear();
        Save();
    }

    private static List<string>? Find(string list) => Lists?.GetSafe(list);

    private static void Add(string list, string text)
    {
        if (Lists is not { } lists) return;
        if (Find(list) is not { } texts) lists[list] = texts = [];
        texts.Add(text);
        Save();
    }

    private static string TextOf(int number) => number.ToString(CultureInfo.InvariantCulture);

    private sealed class Record
    {
        public UserFile? File { get; set; }
        public Dictionary<string, List<string>>? Lists { get; set; }
    }
}
