namespace Quorvin.Model;

public static class DrillEffectUtility
{
    /// What a practice for this status raises: those who don't pitch have no use for control and endurance.
    public static int StatusFor(Character girl, int statusType)
    {
        var types = SharedConstants.I.statusType;
        return (statusType == types.control || statusType == types.stamina) && !girl.CharacterMaster!.IsPitcher() ? types.defence : statusType;
    }

    /// By the server's number for a status.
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
