using System.Collections;

namespace Quorvin.Scene.Stair;

/// A step of what happens on a map. The next one begins when it has ended.
public interface IOperatable
{
    IEnumerator Play();
}
