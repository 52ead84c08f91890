namespace Quorvin.Match.Data;

/// How much room a half-inning gets when it is shown.
public enum AnimationType { None, Announcement, Cutin, Pickup }
