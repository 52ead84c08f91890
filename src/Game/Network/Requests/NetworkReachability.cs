using System.Net.NetworkInformation;

namespace Quorvin.Manager.Network;

static class NetworkReachability
{
    /// A server on this machine needs no network.
    public static bool Reachable => new Uri(GameDefine.GameServerUrl).IsLoopback || NetworkInterface.GetIsNetworkAvailable();
}
