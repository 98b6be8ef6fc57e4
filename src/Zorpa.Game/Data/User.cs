namespace Zorpa;

/// <summary>Who is signed in, as the login told it.</summary>
public static class User
{
    /// <summary>Empty before.</summary>
    public static string UID { get => Current.Uid; set => Current.Uid = value; }

    public static string Name { get => Current.Name; set => Current.Name = value; }

    private static Identity Current => Host.Current.Service<Identity>();

    private sealed class Identity
    {
        public string Uid { get; set; } = "";
        public string Name { get; set; } = "";
    }
}
