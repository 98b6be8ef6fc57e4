/*
 * Checks how the SDK starts, how its configuration is copied and how its instances are given back.
 * Start asks for initialization, and its callback puts the outcome into _answers, which stays
 * empty until the host steps.
 */
using System.Text;
using Zorpa.Sdk;

namespace Zorpa.Tests;

public sealed class PlatformTests : LocalServerTest
{
    private readonly List<string> _answers = [];

    [Fact]
    public void An_answer_comes_once_and_later()
    {
        Start();
        Assert.Empty(_answers);
        Host.Step(3);
        Assert.Equal(["True"], _answers);
        Assert.True(OstrelSDK.getInstance().isInitialized());
    }

    [Fact]
    public void The_settings_let_a_call_fail_and_work_again()
    {
        // The file is there for the first start and gone for the second, so one running program
        // sees both outcomes. It also shows that a failed start doesn't bar the next.
        Host.Storage.Write("platform.json", Encoding.UTF8.GetBytes("""{ "failures": { "OstrelSDK.initialize": -164 } }"""));
        Start();
        Host.Step(2);
        Host.Storage.Delete("platform.json");
        Start();
        Host.Step(2);
        Assert.Equal(["False -164", "True"], _answers);
    }

    [Fact]
    public void It_starts_once_at_a_time()
    {
        Start();
        Start();
        Host.Step(3);
        // The start that comes while another is running is refused with -160. The answers are
        // sorted, so the test doesn't depend on which comes first.
        Assert.Equal(["False -160", "True"], _answers.Order());
    }

    [Fact]
    public void A_copy_shares_nothing_with_its_record()
    {
        var configuration = new OstrelConfiguration("ZORPA").setValidHostsForQJV(["a.invalid"]);
        var copy = new OstrelConfiguration(configuration);
        Assert.True(copy.Equals(configuration));
        // Changes to the copy's host list and network settings must not reach the original, so the
        // copy needs inner objects of its own.
        copy.getValidHostsForQJV().Add("b.invalid");
        copy.networkConfiguration().setTimeout(1);
        Assert.Equal(["a.invalid"], configuration.getValidHostsForQJV());
        Assert.Equal(NetworkConfiguration.DEFAULT_TIMEOUT_SECONDS, configuration.getNetworkConfiguration().getTimeOut());
        Assert.True(copy.OpNotEqual(configuration));
    }

    [Fact]
    public void What_is_given_back_is_gone_for_its_borrower_alone()
    {
        var (mine, yours) = (OstrelSDK.getInstance(), OstrelSDK.getInstance());
        mine.Dispose();
        Assert.Throws<ObjectDisposedException>(() => mine.isInitialized());
        // This is false because nothing was initialized; what counts is that it doesn't throw
        // after the other instance was disposed.
        Assert.False(yours.isInitialized());
    }

    /// <summary>
    /// Without an error the text would end in a space, which Trim removes.
    /// </summary>
    private void Start() => OstrelSDK.getInstance().initialize(
        new OstrelConfiguration("ZORPA"), (isSuccess, _, error) => _answers.Add($"{isSuccess} {error?.getCode()}".Trim()), true);
}
