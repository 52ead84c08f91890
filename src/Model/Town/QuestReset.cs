namespace Quorvin.Model;

/// An errand after it was reset.
public sealed class QuestReset
{
    public Quest? quest;
}
