/*
 * Gives each star its own bit, so one uint can hold several.
 */
namespace Quorvin.Model.OrivelleStairs;

[Flags]
public enum ClearStarFlags : uint { None, ChapterCompleted = 1, ChapterCleared = 2, BonusCompleted = 4, BonusCleared = 8 }
