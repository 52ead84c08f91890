namespace Quorvin.Model;

/// Rules about which girls can be in the same team, and where.
public static class LineUpRules
{
    /// The seats on the bench that every school has.
    const int AlwaysOpen = 3;

    public static int OpenBench(int availableBench) => AlwaysOpen + availableBench;

    public static bool IsOpen(int battingOrder, int availableBench) => battingOrder <= MyOrder.StartingMemberOrderMax + OpenBench(availableBench);

    /// Whether there are nine batters in different positions.
    public static bool IsNine(IReadOnlyCollection<TeamCharacter> starters) =>
        starters.Select(cell => cell.battingOrder).Order().SequenceEqual(Enumerable.Range(1, MyOrder.StartingMemberOrderMax))
            && starters.Select(cell => cell.position).Order().SequenceEqual(Enumerable.Range((int)Position.Index.Pitcher, MyOrder.StartingMemberOrderMax));

    /// Only pitchers can pitch, and only fielders can play in the field. Anybody can be on the bench.
    public static bool MayStand(bool pitches, bool fields, Position.Index position, Position.PitcherTurn turn) =>
        (pitches || turn == Position.PitcherTurn.None) && (position == Position.Index.Pitcher ? pitches : fields || position == Position.Index.Bench);

    /// The captain: the chosen one if she is in the team, else the starting pitcher, else the first starter.
    public static ulong CaptainOf(IReadOnlyCollection<TeamCharacter> cells, ulong captainId)
    {
        if (captainId != 0 && cells.Any(cell => cell.id == captainId)) return captainId;
        var starters = cells.Where(cell => cell.id != 0 && !cell.IsBenchMember).ToList();
        return (starters.Find(cell => cell.pitcherTurn > 0) ?? starters.FirstOrDefault())?.id ?? captainId;
    }

    /// Two cards of one group are never compatible. UR cards have additional rules.
    public static bool CanCoexist(
        Master.Character a, RarityEnum rarityOfA, IEnumerable<int> groupsLinkedToA,
        Master.Character b, RarityEnum rarityOfB, IEnumerable<int> groupsLinkedToB) =>
        !a.IsSameGroup(b) && CanCoexistWithHighest(a, rarityOfA, groupsLinkedToA, b, rarityOfB, groupsLinkedToB);

    /// A UR card is incompatible with other cards of the same girl, and with groups to which either card is linked.
    public static bool CanCoexistWithHighest(
        Master.Character a, RarityEnum rarityOfA, IEnumerable<int> groupsLinkedToA,
        Master.Character b, RarityEnum rarityOfB, IEnumerable<int> groupsLinkedToB)
    {
        if (rarityOfA != RarityEnum.UR && rarityOfB != RarityEnum.UR) return true;
        return a.characterProfileId != b.characterProfileId && !groupsLinkedToA.Contains(b.groupId) && !groupsLinkedToB.Contains(a.groupId);
    }
}
