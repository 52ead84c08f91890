namespace Quorvin.Scene.CharacterTrustDetail.TrustPanelSection;

/// How far a place on a trust board is: out of reach, next, or reached.
public enum PanelState { Disable, Inactive, Active }
