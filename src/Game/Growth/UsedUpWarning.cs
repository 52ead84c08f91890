namespace Quorvin.Dialog;

/// What the player should know before members are used up for another one.
public static class UsedUpWarning
{
    public static string Of(IReadOnlyCollection<Character> members)
    {
        string rarity = members.Any(member => member.Rarity > RarityEnum.N) ? Localize.I.Get("TrainingConfirmRarity") : "";
        return $"{rarity} {TrustDeepening.WarningBefore([.. members.Select(member => member.id)])}".Trim();
    }
}
