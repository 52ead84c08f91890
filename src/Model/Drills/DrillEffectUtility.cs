namespace Quorvin.Model;

public static class DrillEffectUtility
{
    /// The value that a practice raises: control and endurance are replaced for girls who don't pitch.
    public static int StatusFor(Character girl, int statusType)
    {
        var types = SharedConstants.I.statusType;
        return (statusType == types.control || statusType == types.stamina) && !girl.CharacterMaster!.IsPitcher() ? types.defence : statusType;
    }

    /// By the server's number for the value.
    public static StatusEffortType StatusEffortType(int statusType)
    {
        var types = SharedConstants.I.statusType;
        return statusType == types.meet ? Model.StatusEffortType.Meet
            : statusType == types.power ? Model.StatusEffortType.Power
            : statusType == types.agility ? Model.StatusEffortType.Agility
            : statusType == types.defence ? Model.StatusEffortType.Defence
            : statusType == types.ballSpeed ? Model.StatusEffortType.BallSpeed
            : statusType == types.control ? Model.StatusEffortType.Control
            : statusType == types.stamina ? Model.StatusEffortType.Stamina
            : Model.StatusEffortType.Unknown;
    }
}
