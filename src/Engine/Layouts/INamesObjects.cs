namespace Quorvin.Engine;

/// A layout value that refers to parts of its object, such as an animation.
interface INamesObjects
{
    /// Throws an exception if one of them doesn't exist.
    void Check(SceneObject owner);
}
