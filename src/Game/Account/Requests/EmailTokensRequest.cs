/*
 * Holds the form's values for EmailTokensTask, which sends all three.
 */
namespace Quorvin.Network;

public sealed class EmailTokensRequest
{
    public string email = "", password = "", password_confirmation = "";
}
