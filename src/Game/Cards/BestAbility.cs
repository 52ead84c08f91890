namespace Quorvin.GUI;

/// What a card is best at.
public static class BestAbility
{
    /// Her highest value: the key of its name, and how far it can grow.
    public static (string Name, string Most) Of(Model.Master.Character card)
    {
        var fielder = card.CharacterFielderStatusMaster!;
        (string Name, int Most)[] abilities =
            card is { CharacterPitcherStatusMaster: { } pitcher } && Position.IsPositionRelatePitcher((Position.Index)card.thumbnailPrimaryPosition)
            ? [("BallSpeed", MemberValues.WorthOfBall(pitcher.ballSpeedMax)), ("Accuracy", pitcher.accuracyMax), ("Stamina", pitcher.staminaMax)]
            : [("Meet", fielder.meetMax), ("Power", fielder.powerMax), ("Agility", fielder.agilityMax), ("Defence", fielder.defenceMax)];
        var best = abilities.MaxBy(ability => ability.Most);
        return (best.Name, RankMark.Write($"{StatusRanks.Of(best.Most)}"));
    }
}
