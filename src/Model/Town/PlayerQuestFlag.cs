/*
 * Stores the values saved during an errand, at most one for each flag type when they are added
 * through Remember.
 */
namespace Quorvin.Model;

public class PlayerQuestFlag
{
    public List<Flag> flags = [];

    public bool Remembers(Master.QuestFlag flag) => flags.Exists(held => held.flagType == flag.flagType && held.flagValue == flag.flagValue);

    public void Remember(Master.QuestFlag flag)
    {
        // Overwrites the value of a known type: after 1 and then 2, only 2 is remembered.
        if (flags.Find(held => held.flagType == flag.flagType) is { } held) held.flagValue = flag.flagValue;
        else flags.Add(new() { flagType = flag.flagType, flagValue = flag.flagValue });
    }

    /// A saved value of an errand.
    public class Flag
    {
        public string flagType = "";
        public int flagValue;
    }
}
