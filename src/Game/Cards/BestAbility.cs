namespace Quorvin.GUI;

/// What a card is best at.
public static class BestAbility
{
    /// Where she leaves most others behind: the key of its name, and how far it can grow.
    public static (string Name, StatusRank Most) Of(Model.Master.Character card)
    {
        return card is { CharacterPitcherStatusMaster: { } pitcher } && Position.IsPositionRelatePitcher((Position.Index)card.thumbnailPrimaryPosition)
            ? Best(Master.CharacterPitcherStatus, pitcher, ("BallSpeed", row => MemberValues.WorthOfBall(row.ballSpeedMax)), ("Accuracy", row => row.accuracyMax), ("Stamina", row => row.staminaMax))
            : Best(Master.CharacterFielderStatus, card.CharacterFielderStatusMaster!, ("Meet", row => row.meetMax), ("Power", row => row.powerMax),
                ("Agility", row => row.agilityMax), ("Defence", row => row.defenceMax));

        static (string, StatusRank) Best<T>(IEnumerable<T> all, T own, params (string Name, Func<T, int> Of)[] abilities)
        {
            var best = abilities.MaxBy(ability => all.Count(other => ability.Of(other) < ability.Of(own)));
            return (best.Name, StatusRanks.Of(best.Of(own)));
        }
    }
}
