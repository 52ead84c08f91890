namespace Quorvin.Model;

/// The effect of a practice card when it is played, or when it expires.
public enum SuccessCardEffectEnum
{
    UnknownEffect, GetPointPower, GetPointTechnique, GetPointSpeed, GetBondsEvidencePower, GetBondsEvidenceTechnique, GetBondsEvidenceSpeed,
    Shuffle, PointUp, Discard, NoTurnElapsed, IntimacyUp, WildGroup, IntimacyDuplationByGroup, DetainPartnerOneTurnByGroup,
    DetainPartnerTwoTurnsByGroup, LandmarkCounterManipulation, AlwaysInvocation, ProtectDiscard, SearchByIndex,
}
