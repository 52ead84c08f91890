namespace Quorvin.Success;

/// How a run has ended.
public enum StoryResultStatus { Unfinished, Clear, Gameover, Skip, Stopped }
