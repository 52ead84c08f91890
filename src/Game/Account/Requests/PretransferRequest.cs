/*
 * Holds the address and password that PretransferTask sends.
 */
namespace Quorvin.Network;

public sealed class PretransferRequest
{
    public string email = "", password = "";
}
