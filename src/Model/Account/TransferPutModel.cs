/*
 * Holds just an update time, without the availability flag of TransferGetModel.
 */
namespace Quorvin.Model.Auth;

public class TransferPutModel
{
    public long lastUpdatedAt; // Unix seconds
}
