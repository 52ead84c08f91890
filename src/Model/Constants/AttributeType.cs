/*
 * Gives each attribute of a card its number, as read from data.
 */
namespace Quorvin.Model.Constants;

public class AttributeType
{
    public int rarity;
    public int throwingHand;
    public int battingHand;
    public int schoolGrade;
    public int schoolGradeAndClass;
    public int element;
    public int profileId;
}
