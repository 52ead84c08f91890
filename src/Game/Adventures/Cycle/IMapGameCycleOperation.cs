using System.Collections;

namespace Quorvin.Adventure;

/// A step of a journey that takes its time.
public interface IMapGameCycleOperation
{
    IEnumerator Play();
}
