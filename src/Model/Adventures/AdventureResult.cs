namespace Quorvin.Model;

public class AdventureResult
{
    public AdventureInfo? resource; // what the player has on the board after the match
}
