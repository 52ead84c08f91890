namespace Quorvin.Model;

public class UnlockTacticResponse
{
    public int pieceOfWisdom; // the remaining amount
    public List<int> unlockTacticNodeIds = [];
}
