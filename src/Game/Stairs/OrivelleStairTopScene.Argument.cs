namespace Quorvin.Scene;

public sealed partial class OrivelleStairTopScene
{
    public enum RootViewMode { Chapter, Stage, Limited, Ranking, League, Competition }

    /// Which part of the stair to open.
    public sealed class Argument
    {
        public RootViewMode rootViewMode;
        public StairArgument? stairArgument;
        public EventArgument? eventArgument;
        public ApiCache? apiCache;

        public uint? ChapterId => stairArgument?.chapterId ?? eventArgument?.chapterId;
        public uint? StageId => stairArgument?.stageId ?? eventArgument?.stageId;
    }

    public sealed class StairArgument
    {
        public uint chapterId;
        public uint stageId;
        public bool fromMatchResult;
    }

    public sealed class EventArgument
    {
        public uint chapterId;
        public uint stageId;
        public bool fromMatchResult;
    }
}
