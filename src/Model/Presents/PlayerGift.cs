/*
 * A list of presents that starts empty, so it can be looped over at once.
 */
namespace Quorvin.Model;

public class PlayerGift
{
    public List<Gift> gifts = [];
}
