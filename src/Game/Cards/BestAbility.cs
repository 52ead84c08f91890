namespace Quorvin.GUI;

/// What a card is best at, as the key of its name.
public static class BestAbility
{
    /// Where she leaves most others behind.
    public static string Of(Model.Master.Character card)
    {
        return card is { CharacterPitcherStatusMaster: { } pitcher } && Position.IsPositionRelatePitcher((Position.Index)card.thumbnailPrimaryPosition)
            ? Best(Master.CharacterPitcherStatus, pitcher, ("BallSpeed", row => row.ballSpeedMax), ("Accuracy", row => row.accuracyMax), ("Stamina", row => row.staminaMax))
            : Best(Master.CharacterFielderStatus, card.CharacterFielderStatusMaster!, ("Meet", row => row.meetMax), ("Power", row => row.powerMax),
                ("Agility", row => row.agilityMax), ("Defence", row => row.defenceMax));

        static string Best<T>(IEnumerable<T> all, T own, params (string Name, Func<T, int> Of)[] abilities) =>
            abilities.MaxBy(ability => all.Count(other => ability.Of(other) < ability.Of(own))).Name;
    }
}
