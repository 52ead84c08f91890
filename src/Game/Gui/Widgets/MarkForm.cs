/*
 * Lists the outlines that Marks can draw, with Diamond as default.
 */
namespace Quorvin.GUI;

public enum MarkForm { Diamond, Slant, Round, Star }
