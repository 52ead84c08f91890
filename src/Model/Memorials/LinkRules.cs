namespace Quorvin.Model;

/// Who may be bound to whom. Game and server ask with the records that each of them keeps.
public static class LinkRules
{
    /// Such a card fits there at all.
    public static bool Fits(Master.Character card, Master.Character to, int profileId) =>
        card.characterProfileId == profileId && card.Rarity >= RarityEnum.SSR && !card.IsSameGroup(to);

    /// <param name="place">One of the other girl's bonds. It may be taken: then this one would follow.</param>
    /// <param name="bonds">All of the player's.</param>
    /// <param name="team">Who is in the line-up.</param>
    public static bool MayBind(Character girl, Character to, MemorialLink place, IReadOnlyCollection<MemorialLink> bonds, IReadOnlyCollection<Character> team)
    {
        if (girl.CharacterMaster is not { } card || to.CharacterMaster is not { } other || !Fits(card, other, place.CharacterProfileId)) return false;
        return !bonds.Any(bond => bond.userCharacterId == to.id && IsOfGroup(bond.LinkCharacter))
            && !bonds.Any(bond => bond.userCharacterId == girl.id && bond.LinkUserCharacterId != 0)
            && (!IsIn(team, to) || IsIn(team, girl) || !team.Any(IsOfGroup));

        bool IsOfGroup(Character? member) => member?.CharacterMaster?.IsSameGroup(card) == true;
    }

    /// Who is bound can't play beside the other one.
    public static bool PlayTogether(Character girl, Character to, IReadOnlyCollection<Character> team) => IsIn(team, girl) && IsIn(team, to);

    static bool IsIn(IReadOnlyCollection<Character> team, Character girl) => team.Any(member => member.id == girl.id);
}
