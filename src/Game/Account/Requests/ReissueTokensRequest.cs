/*
 * Holds the user number and address with which ReissueTokensTask asks for a code.
 */
namespace Quorvin.Network;

public sealed class ReissueTokensRequest
{
    public int user_id;
    public string email = "";
}
