namespace Quorvin.Model;

/// Whom a scouting is about.
public class Attention
{
    public List<Pickup> characters = [];

    public class Pickup
    {
        public int characterId;
    }
}
