/*
 * Pairs an availability flag with the time of the last update.
 */
namespace Quorvin.Model.Auth;

public class TransferGetModel
{
    public bool available;
    public long lastUpdatedAt; // Unix seconds
}
