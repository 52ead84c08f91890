namespace Quorvin.Tutorial;

/// What a page of a commentary shows.
public enum CommentaryPattern { Image, String, ScreenObject }
