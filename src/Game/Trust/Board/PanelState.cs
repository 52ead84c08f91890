namespace Quorvin.Scene.CharacterTrustDetail.TrustPanelSection;

/// The state of a place on a trust board: out of reach, next, or reached.
public enum PanelState { Disable, Inactive, Active }
