/*
 * Holds the credentials for TransfersEmailTask, which fills in device itself.
 */
using Quorvin.Model.Auth;

namespace Quorvin.Network;

public sealed class TransfersEmailRequest
{
    public string email = "", password = "";
    public Device device = new();
}
