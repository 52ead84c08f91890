namespace Quorvin.Tutorial;

/// What a page of an explanation shows.
public enum CommentaryPattern { Image, String, ScreenObject }
