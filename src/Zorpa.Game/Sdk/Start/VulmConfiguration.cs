/*
 * Keeps the project, server and key for the remote log, as part of an OstrelConfiguration. Setters
 * go through With and can be chained. The phase is the exception: it comes from
 * OstrelConfiguration.setApplicationPhase and can only be read by a game.
 */
namespace Zorpa.Sdk;

/// <summary>Where the remote log goes.</summary>
public sealed class VulmConfiguration : Record<VulmConfiguration>
{
    private string _projectName = "";
    private string _serverDomain = "";
    private int _serverPort;
    private string _stabilityKey = "";

    public VulmConfiguration() { }

    /// <summary>
    /// OstrelConfiguration.setVulmConfiguration uses this, so later changes to the argument's own
    /// fields don't reach the configuration.
    /// </summary>
    public VulmConfiguration(VulmConfiguration other) => CopyData(other);

    /// <summary>
    /// Internal, so that it is set along with the phase of the whole configuration. It is
    /// SandboxPhase until then.
    /// </summary>
    internal Phase Phase { get; set; }

    public Phase getApplicationPhase() => Phase;

    public string getProjectName() => _projectName;
    public VulmConfiguration setProjectName(string name) => With(_projectName = name);

    public string getServerDomain() => _serverDomain;
    public VulmConfiguration setServerDomain(string domain) => With(_serverDomain = domain);

    public int getServerPort() => _serverPort;
    public VulmConfiguration setServerPort(int port) => With(_serverPort = port);

    public string getStabilityKey() => _stabilityKey;
    public VulmConfiguration setStabilityKey(string key) => With(_stabilityKey = key);

    /// <summary>
    /// The assignment in the argument is done before the call; only the object is needed here.
    /// </summary>
    private VulmConfiguration With<T>(T _) => this;
}
