namespace Quorvin.Match.Data;

/// How big a half-inning is shown.
public enum AnimationType { None, Announcement, Cutin, Pickup }
