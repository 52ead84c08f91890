namespace Quorvin.Model;

/// The featured cards of a scouting.
public class Attention
{
    public List<Pickup> characters = [];

    public class Pickup
    {
        public int characterId;
    }
}
