/*
 * Holds the mailed code that EmailTokensConfirmTask puts into its body.
 */
namespace Quorvin.Network;

public sealed class EmailTokensConfirmRequest
{
    public string token = "";
}
