/*
 * Numbers the elements from 0, in step with their description keys.
 */
namespace Quorvin.Model.Enum;

public enum Element
{
    None = -1,
    [EnumDescription("Element0")] Flower,
    [EnumDescription("Element1")] Butterfly,
    [EnumDescription("Element2")] Wind,
    [EnumDescription("Element3")] Moon,
}
