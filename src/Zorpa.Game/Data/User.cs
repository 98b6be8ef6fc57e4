using PB.Auth;

namespace Zorpa;

/// <summary>Who is signed in, as the login told it.</summary>
public static class User
{
    /// <summary>Empty before.</summary>
    public static string UID { get => Current.Uid; set => Current.Uid = value; }

    public static string Name { get => Current.Name; set => Current.Name = value; }

    public static void LogIn(PBLoginResponse reply)
    {
        (Name, Setting.ServerCountryCode) = (reply.Name, reply.CountryCode);
        Become(reply.Uid);
    }

    /// <summary>What the device noted about this player counts from here on.</summary>
    public static void Become(string uid)
    {
        UID = uid;
        CountStorage.Init(UID);
        ListStorage.Init(UID);
    }

    private static Identity Current => Host.Current.Service<Identity>();

    private sealed class Identity
    {
        public string Uid { get; set; } = "";
        public string Name { get; set; } = "";
    }
}
