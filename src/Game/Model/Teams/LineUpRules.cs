namespace Quorvin.Model;

/// Who may be in one team. The game server checks line-ups with the same functions.
public static class LineUpRules
{
    /// Two cards of one group never. A card of the highest rarity has rules of its own.
    public static bool CanCoexist(
        Master.Character a, RarityEnum rarityOfA, IEnumerable<int> groupsLinkedToA,
        Master.Character b, RarityEnum rarityOfB, IEnumerable<int> groupsLinkedToB) =>
        !a.IsSameGroup(b) && CanCoexistWithHighest(a, rarityOfA, groupsLinkedToA, b, rarityOfB, groupsLinkedToB);

    /// A card of the highest rarity refuses other cards of the same girl, and groups that either card has a bond with.
    public static bool CanCoexistWithHighest(
        Master.Character a, RarityEnum rarityOfA, IEnumerable<int> groupsLinkedToA,
        Master.Character b, RarityEnum rarityOfB, IEnumerable<int> groupsLinkedToB)
    {
        if (rarityOfA != RarityEnum.UR && rarityOfB != RarityEnum.UR) return true;
        return a.characterProfileId != b.characterProfileId && !groupsLinkedToA.Contains(b.groupId) && !groupsLinkedToB.Contains(a.groupId);
    }
}
