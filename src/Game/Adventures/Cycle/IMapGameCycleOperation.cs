using System.Collections;

namespace Quorvin.Adventure;

/// A step of a journey that runs over several frames.
public interface IMapGameCycleOperation
{
    IEnumerator Play();
}
