using Quorvin.Scripting;

namespace Quorvin.SuccessCardGame;

/// The current state of the section's landmark.
public sealed class SuccessLandmark(LuaObject landmark)
{
    public int Count => landmark.Int("count");
    public int MaxCount => landmark.Int("maxCount");

    public int TargetNumber(string field) => landmark.Int(field);
}
