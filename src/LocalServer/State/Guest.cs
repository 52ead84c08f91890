namespace Quorvin.LocalServer;

/// A player of another school who practises here.
public sealed class Guest
{
    public int school;
    public int card; // how she plays
    public int look; // who she is; 0 for the girl of the card
    public int level;
    public long returnAt; // Unix seconds; she stays until she is seen off
    public int? skill; // that she has learned here

    internal Character Girl
    {
        get
        {
            var girl = Newcomers.Make(card, level);
            if (look != 0) girl.skinCharacterId = look;
            return girl;
        }
    }
}
