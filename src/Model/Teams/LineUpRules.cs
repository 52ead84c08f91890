namespace Quorvin.Model;

/// Who may be in one team, and where.
public static class LineUpRules
{
    /// So much of the bench is open to every school.
    const int AlwaysOpen = 3;

    public static int OpenBench(int availableBench) => AlwaysOpen + availableBench;

    public static bool IsOpen(int battingOrder, int availableBench) => battingOrder <= MyOrder.StartingMemberOrderMax + OpenBench(availableBench);

    /// Nine who bat one after the other, each at a place of her own in the field.
    public static bool IsNine(IReadOnlyCollection<TeamCharacter> starters) =>
        starters.Select(cell => cell.battingOrder).Order().SequenceEqual(Enumerable.Range(1, MyOrder.StartingMemberOrderMax))
            && starters.Select(cell => cell.position).Order().SequenceEqual(Enumerable.Range((int)Position.Index.Pitcher, MyOrder.StartingMemberOrderMax));

    /// Only pitchers take the mound or a pitcher's job, only fielders the rest of the field. On the bench sits anybody.
    public static bool MayStand(bool pitches, bool fields, Position.Index position, Position.PitcherTurn turn) =>
        (pitches || turn == Position.PitcherTurn.None) && (position == Position.Index.Pitcher ? pitches : fields || position == Position.Index.Bench);

    /// Who leads the team: the captain as long as she is in it, then the starting pitcher, then the first who starts.
    public static ulong CaptainOf(IReadOnlyCollection<TeamCharacter> cells, ulong captainId)
    {
        if (captainId != 0 && cells.Any(cell => cell.id == captainId)) return captainId;
        var starters = cells.Where(cell => cell.id != 0 && !cell.IsBenchMember).ToList();
        return (starters.Find(cell => cell.pitcherTurn > 0) ?? starters.FirstOrDefault())?.id ?? captainId;
    }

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
