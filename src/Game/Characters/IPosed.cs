namespace Quorvin.Characters;

/// A place in a layout that shows a person in a pose.
public interface IPosed
{
    string? Pose { get; }
    Shot Shot { get; set; }
    SceneObject Object { get; }
}
