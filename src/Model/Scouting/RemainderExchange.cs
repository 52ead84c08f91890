using Quorvin.Model.AssortmentOrderGacha;

namespace Quorvin.Model;

/// The result of converting scouting ties.
public class RemainderExchange
{
    public MemoryPiece? memoryPiece;
}
