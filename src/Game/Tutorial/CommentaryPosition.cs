namespace Quorvin.Tutorial;

/// Where the announcer stands.
public enum CommentaryPosition { Upside, Bottom, Right, Middle, Corner }
