using Quorvin.Scripting;

namespace Quorvin.SuccessCardGame;

/// The landmark of the section, as it is at the moment.
public sealed class SuccessLandmark(LuaObject landmark)
{
    public int Count => landmark.Int("count");
    public int MaxCount => landmark.Int("maxCount");

    public int TargetNumber(string field) => landmark.Int(field);
}
