/*
 * Orders the suitabilities from None, 0, up to Star, 4, so that plain numbers can be compared with
 * them.
 */
namespace Quorvin.Model;

public enum PositionSuitabilityEnum { None, Triangle, SingleCircle, DoubleCircle, Star }
