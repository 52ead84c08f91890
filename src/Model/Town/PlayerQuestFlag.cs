namespace Quorvin.Model;

public class PlayerQuestFlag
{
    public List<Flag> flags = [];

    /// What an errand remembers on its way.
    public class Flag
    {
        public string flagType = "";
        public int flagValue;
    }
}
