namespace Quorvin.Model;

/// Which cards can be linked. The game and the server use the rules with their own records.
public static class LinkRules
{
    /// Whether this card is allowed in the link.
    public static bool Fits(Master.Character card, Master.Character to, int profileId) =>
        card.characterProfileId == profileId && card.Rarity >= RarityEnum.SSR && !card.IsSameGroup(to);

    /// <param name="place">One of the other girl's links. If it is taken, the card replaces the current one.</param>
    /// <param name="bonds">All links of the player.</param>
    /// <param name="team">The girls in the line-up.</param>
    public static bool MayBind(Character girl, Character to, MemorialLink place, IReadOnlyCollection<MemorialLink> bonds, IReadOnlyCollection<Character> team)
    {
        if (girl.CharacterMaster is not { } card || to.CharacterMaster is not { } other || !Fits(card, other, place.CharacterProfileId)) return false;
        return !bonds.Any(bond => bond.userCharacterId == to.id && IsOfGroup(bond.LinkCharacter))
            && !bonds.Any(bond => bond.userCharacterId == girl.id && bond.LinkUserCharacterId != 0)
            && (!IsIn(team, to) || IsIn(team, girl) || !team.Any(IsOfGroup));

        bool IsOfGroup(Character? member) => member?.CharacterMaster?.IsSameGroup(card) == true;
    }

    /// Linked cards can't play in the same team.
    public static bool PlayTogether(Character girl, Character to, IReadOnlyCollection<Character> team) => IsIn(team, girl) && IsIn(team, to);

    static bool IsIn(IReadOnlyCollection<Character> team, Character girl) => team.Any(member => member.id == girl.id);
}
