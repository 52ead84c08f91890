/*
 * Caps the victories that a festival chapter allows per day and lets players buy more of them with
 * stars. Of works out all figures from the day counters in the save and the festival rules, so no
 * remaining number is stored. Check, AtHome and Recover read the limit through it, and Recover
 * raises the counter on which the next result of Of depends.
 */
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The daily limit of victories in a festival, and how to raise it.
sealed class ChapterLimits : Feature
{
    public ChapterLimits() => Put("/user/recover_chapter_play_count", c => Recover(c, c.Number("chapterId")));

    public static EventLimit Of(Call c, OrivelleStairsChapter chapter)
    {
        // Other chapters get an empty limit. Its limitExistence stays false, and Check lets them
        // pass because of that.
        if (!chapter.IsFestival) return new();
        var rules = c.Content.Record<MatchRules>().festival;
        var record = c.Save.Stair.chapters.GetValueOrDefault(chapter.id) ?? new();
        // Both counters are read for today only, so victories and bought recoveries lapse with the
        // day.
        var (wins, recoveries) = (record.wins.On(c.Today), record.recoveries.On(c.Today));
        // With 3 wins allowed, 2 more per recovery, 1 recovery and 4 wins, 3 + 1 * 2 - 4 = 1
        // victory is left. Neither remainder falls below 0.
        return new()
        {
            limitExistence = true,
            todayWinCount = wins,
            remainingWinCount = Math.Max(0, rules.wins + recoveries * rules.recoverWins - wins),
            todayRecoverCount = recoveries,
            remainingRecoverCount = Math.Max(0, rules.recoverTimes - recoveries),
            gameStageRecoverRequireStarCount = rules.recoverStars,
            gameStageRecoverPlayCount = rules.recoverWins,
        };
    }

    /// This month's festival, while victories are left today.
    public static MypageFestival? AtHome(Call c)
    {
        var months = c.Content.Record<MatchRules>().festival.months;
        int month = DateOnly.FromDayNumber(c.Today).Month;
        // A chapter without an entry in the months gets an empty list and so is passed over.
        return Master.OrivelleStairsChapter.FirstOrDefault(chapter => months.GetValueOrDefault(chapter.id, []).Contains(month) && Stairs.IsOpen(c, chapter))
            is { } festival && Of(c, festival) is { IsLimited: false, remainingWinCount: var wins } ? new() { chapterId = festival.id, winsLeft = wins } : null;
    }

    /// Refuses the request when the chapter's victories are used up.
    public static void Check(Call c, int chapter, int wins = 1)
    {
        var limit = Of(c, Stairs.ChapterOf(c, chapter));
        Refusal.Unless(!limit.limitExistence || limit.remainingWinCount >= wins, Reason.StageClosed);
    }

    static RecoverChapterPlayCount Recover(Call c, int id)
    {
        var chapter = Stairs.ChapterOf(c, id);
        var limit = Of(c, chapter);
        Refusal.Unless(limit is { IsLimited: true, IsRecoverable: true }, Reason.NotPossible);
        var user = Club.Settled(c);
        Prices.PayStars(user, limit.gameStageRecoverRequireStarCount);
        c.Save.Stair.chapters[id].recoveries.Add(c.Today, 1);
        // Worked out again, because the limit from above doesn't know the recovery just counted.
        var now = Of(c, chapter);
        return new()
        {
            user = user,
            recoverCountLimits = new()
            {
                remainingWinCount = now.remainingWinCount,
                remainingRecoverCount = now.remainingRecoverCount,
                chapterRecoverRequireStarCount = now.gameStageRecoverRequireStarCount,
                chapterRecoverWinCount = now.gameStageRecoverPlayCount,
                total = (uint)now.todayRecoverCount,
                today = (uint)now.todayRecoverCount,
            },
        };
    }
}
