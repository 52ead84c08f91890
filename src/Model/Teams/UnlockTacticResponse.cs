namespace Quorvin.Model;

public class UnlockTacticResponse
{
    public int pieceOfWisdom; // what is left
    public List<int> unlockTacticNodeIds = [];
}
