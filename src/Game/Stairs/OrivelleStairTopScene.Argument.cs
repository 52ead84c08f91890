namespace Quorvin.Scene;

public sealed partial class OrivelleStairTopScene
{
    /// Which part of the stair to open.
    public sealed partial class Argument
    {
        public StairArgument? stairArgument;
        public EventArgument? eventArgument;

        public uint? ChapterId => stairArgument?.chapterId ?? eventArgument?.chapterId;
        public uint? StageId => stairArgument?.stageId ?? eventArgument?.stageId;
    }

    public sealed partial class StairArgument
    {
        public uint chapterId;
        public uint stageId;
    }

    public sealed partial class EventArgument
    {
        public uint chapterId;
        public uint stageId;
    }
}
