namespace Quorvin.Model;

/// What a practice card does when it is played, or when it is missed.
public enum SuccessCardEffectEnum
{
    UnknownEffect, GetPointPower, GetPointTechnique, GetPointSpeed, GetBondsEvidencePower, GetBondsEvidenceTechnique, GetBondsEvidenceSpeed,
    Shuffle, PointUp, Discard, NoTurnElapsed, IntimacyUp, WildGroup, IntimacyDuplationByGroup, DetainPartnerOneTurnByGroup,
    DetainPartnerTwoTurnsByGroup, LandmarkCounterManipulation, AlwaysInvocation, ProtectDiscard, SearchByIndex,
}
