namespace Quorvin.Dialog;

/// Warns the player about the losses when members are used up for another one.
public static class UsedUpWarning
{
    public static string Of(IReadOnlyCollection<Character> members)
    {
        if (members.Count == 0) return "";
        var used = members.Select(member => member.id).ToHashSet();
        // A girl doesn't leave while the player has another card of her.
        var staying = Player.Character.Characters.Where(card => !used.Contains(card.id)).Select(card => card.CharacterProfileId).ToHashSet();
        int leaving = members.Select(member => member.CharacterProfileId).Distinct().Count(girl => !staying.Contains(girl));
        string words = leaving > 0 ? Localize.I.Format("MembersLeave", leaving) : $"<color=ink.text>{Localize.I.Get("MembersStay")}</color>";
        return $"{words} {TrustDeepening.WarningBefore([.. used])}".Trim();
    }
}
