namespace Quorvin.Model;

/// Who may be in one team. The game server checks line-ups with the same functions.
public static class LineUpRules
{
    /// The starters and this much of the bench are open to every school.
    const int AlwaysOpen = 12;

    public static bool IsOpen(int battingOrder, int availableBench) => battingOrder <= AlwaysOpen + availableBench;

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
