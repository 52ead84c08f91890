/*
 * Combines progress marks as bits; Chapter.IsNew needs IsNew to be the sole bit.
 */
namespace Quorvin.Model.OrivelleStairs;

[Flags]
public enum ChapterFlag { None, IsNew = 1, IsClear = 2, IsComplete = 4 }
