using System.Collections;

namespace Quorvin.Scene.Stair;

/// One step of the events on a map. The next one begins when it has ended.
public interface IOperatable
{
    IEnumerator Play();
}
