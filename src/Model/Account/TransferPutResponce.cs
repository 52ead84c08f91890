/*
 * Wraps a nullable TransferPutModel; same shape as TransferPutResponse, but a distinct type.
 */
namespace Quorvin.Model.Auth;

public class TransferPutResponce
{
    public TransferPutModel? transfer;
}
