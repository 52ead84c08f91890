namespace Quorvin.Model;

public class AdventureResult
{
    public AdventureInfo? resource; // the player's data on the journey after the match
}
