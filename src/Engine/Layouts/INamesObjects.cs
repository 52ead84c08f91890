namespace Quorvin.Engine;

/// A layout value that names parts of its object, such as an animation.
interface INamesObjects
{
    /// Throws when one of them is not there.
    void Check(SceneObject owner);
}
