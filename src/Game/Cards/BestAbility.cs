namespace Quorvin.GUI;

/// Finds the best ability of a card.
public static class BestAbility
{
    /// The text key of the ability that can grow highest.
    public static string Of(Model.Master.Character card)
    {
        var fielder = card.CharacterFielderStatusMaster!;
        (string Name, int Most)[] abilities =
            card is { CharacterPitcherStatusMaster: { } pitcher } && Position.IsPositionRelatePitcher((Position.Index)card.thumbnailPrimaryPosition)
            ? [("BallSpeed", MemberValues.WorthOfBall(pitcher.ballSpeedMax)), ("Accuracy", pitcher.accuracyMax), ("Stamina", pitcher.staminaMax)]
            : [("Meet", fielder.meetMax), ("Power", fielder.powerMax), ("Agility", fielder.agilityMax), ("Defence", fielder.defenceMax)];
        return abilities.MaxBy(ability => ability.Most).Name;
    }
}
