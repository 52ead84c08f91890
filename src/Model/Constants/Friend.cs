/*
 * Holds the limits on the number of friends and of requests.
 */
namespace Quorvin.Model.Constants;

public class Friend
{
    public int maxCount;
    public int requestLimit;
}
