namespace Quorvin.Engine;

/// When something gets its turn.
[Flags]
enum Pace
{
    EveryFrame = 1,

    /// In frames before which an object was moved, switched or changed.
    AfterChanges = 2,

    /// A few times a second.
    NowAndThen = 4,
}
