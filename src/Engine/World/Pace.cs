namespace Quorvin.Engine;

/// How often something runs.
[Flags]
enum Pace
{
    EveryFrame = 1,

    /// In frames after an object was moved, switched or changed.
    AfterChanges = 2,

    /// A few times a second.
    NowAndThen = 4,
}
