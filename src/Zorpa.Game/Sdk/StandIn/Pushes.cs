namespace Zorpa.Sdk;

/// <summary>What this device would be sent messages by, and whether its player wants any.</summary>
internal sealed class Pushes
{
    private readonly PrivateFile<Registration> _file = new("push");

    public string Token => Kept.Token;

    private Registration Kept => _file.TryRead() ?? new Registration();

    /// <summary>The same token at every start.</summary>
    public Task Register()
    {
        if (Token is "") _file.Write(Kept with { Token = Guid.NewGuid().ToString("N") });
        return Task.CompletedTask;
    }

    /// <summary>What isn't named stays as it is.</summary>
    public Task Set(PushStatus? status = null, PushStatus? nightStatus = null)
    {
        var kept = Kept;
        _file.Write(kept with { Status = status ?? kept.Status, NightStatus = nightStatus ?? kept.NightStatus });
        return Task.CompletedTask;
    }

    public Task<Registration> Read() => Task.FromResult(Kept);

    internal sealed record Registration
    {
        public string Token { get; set; } = "";
        public PushStatus Status { get; set; }
        public PushStatus NightStatus { get; set; }
    }
}
