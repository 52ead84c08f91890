using Quorvin.Model.AssortmentOrderGacha;

namespace Quorvin.Model;

/// What scout points have turned into.
public class RemainderExchange
{
    public MemoryPiece? memoryPiece;
}
