namespace Quorvin.LocalServer;

/// A player of another school who practices here.
public sealed class Guest
{
    public int school;
    public int card; // defines how she plays
    public int look; // her identity; 0 for the girl of the card
    public int level;
    public long returnAt; // Unix seconds; she stays until the player ends her visit
    public int? skill; // the skill that she has learned here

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
