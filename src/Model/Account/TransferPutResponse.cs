/*
 * Wraps a nullable TransferPutModel; not interchangeable with TransferPutResponce despite equal
 * fields.
 */
namespace Quorvin.Model.Auth;

public class TransferPutResponse
{
    public TransferPutModel? transfer;
}
