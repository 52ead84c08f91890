/*
 * Describes a reward; StairStoryStage adds up quantities when type and id match.
 */
namespace Quorvin.Model.OrivelleStairs;

public class Reward
{
    public string giftableType = "";
    public int giftableId;
    public int quantity;
    public bool isAttractive;
    public bool isCertain; // given for every victory
}
