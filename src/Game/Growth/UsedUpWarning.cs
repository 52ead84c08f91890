namespace Quorvin.Dialog;

/// What the player should know before members are used up for another one.
public static class UsedUpWarning
{
    public static string Of(IReadOnlyCollection<Character> members) => members.Count == 0 ? ""
        : $"{Localize.I.Format("MembersLeave", members.Count)} {TrustDeepening.WarningBefore([.. members.Select(member => member.id)])}".Trim();
}
