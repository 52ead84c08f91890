/*
 * The direction of one layout pass; widths are settled before heights.
 */
namespace Quorvin.Engine;

public enum Axis { X, Y }
