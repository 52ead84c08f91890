namespace Quorvin.Model;

/// An errand that begins anew.
public sealed class QuestReset
{
    public Quest? quest;
}
