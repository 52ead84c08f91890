/*
 * Names what can follow the category in type texts such as "Adventure::Point".
 */
namespace Quorvin.Model;

public enum AdventureResourceType { Unknown, Point, TrustPoint }
