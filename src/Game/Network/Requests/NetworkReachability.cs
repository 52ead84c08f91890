using System.Net.NetworkInformation;

namespace Quorvin.Manager.Network;

static class NetworkReachability
{
    static readonly PerWorld<Func<bool>> Platform = new(() => NetworkInterface.GetIsNetworkAvailable);

    /// A server on this machine needs no network.
    public static bool Reachable => new Uri(GameDefine.GameServerUrl).IsLoopback || Platform.Value();

    public static void Use(Func<bool> reachable) => Platform.Value = reachable;
}
