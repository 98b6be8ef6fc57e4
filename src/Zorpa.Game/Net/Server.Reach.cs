using System.Collections;

namespace Zorpa;

public static partial class Server
{
    /// <summary>
    /// False once a request got no answer, until the server answers again. Whether the device has a network says nothing
    /// about that.
    /// </summary>
    public static bool IsReachable => Current.IsReachable;

    /// <summary>Finds out when a lost server is back. The next request would, too, but nobody may be able to make one.</summary>
    public static void LookForServer()
    {
        if (!IsReachable) Http.Instance?.Knock();
    }

    public sealed partial class Http
    {
        /// <summary>Seconds between two attempts.</summary>
        private const float KnockDelay = 1;

        private bool _isKnocking;

        /// <summary>It goes on when all requests are stopped.</summary>
        internal void Knock()
        {
            if (_isKnocking) return;
            _isKnocking = true;
            Host.Run(KnockUntilHeard());
        }

        private IEnumerator KnockUntilHeard()
        {
            while (!Current.IsReachable)
            {
                var exchange = Exchange(CreateWebRequest($"{ServerAPI.FACEBOOK_ON}", body: null, LocalMilliseconds()));
                yield return exchange;
                Current.IsReachable = !WebRequestHelper.IsConnectFail(exchange.GetAwaiter().GetResult());
                yield return Wait.RealSeconds(KnockDelay);
            }
            _isKnocking = false;
        }
    }
}
