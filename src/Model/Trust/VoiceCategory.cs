namespace Quorvin.Model;

/// Whose line it is: of the system, of a girl, or of one of her cards.
public enum VoiceCategory { System, Profile, Scene }
