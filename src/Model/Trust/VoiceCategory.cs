namespace Quorvin.Model;

/// Whether a line belongs to the system, a girl, or one of her cards.
public enum VoiceCategory { System, Profile, Scene }
