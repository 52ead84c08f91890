/*
 * Holds the mailed code and the new password for ReissueTokensReissueTask.
 */
namespace Quorvin.Network;

public sealed class ReissueTokensReissueRequest
{
    public string token = "", password = "", password_confirmation = "";
}
