/*
 * Carries the account number and password that LinksTask and PreLinksTask send.
 */
using Quorvin.Model.Auth;

namespace Quorvin.Network;

public sealed class LinksRequest
{
    public ulong userId;
    public string password = "", olgid = "";
    public Device device = new();
}
