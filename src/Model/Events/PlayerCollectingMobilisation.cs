/*
 * Wraps the collecting event, which is null while there is none.
 */
namespace Quorvin.Model;

public class PlayerCollectingMobilisation
{
    public CollectingMobilisation? collectingMobilisation;
}
