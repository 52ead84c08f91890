/*
 * Shows the stamina and the school's name, rank and points, each only where the layout has an
 * element for it. OnStarted blanks the stamina and hides the name, then sets two watches: one on
 * the current stamina, one on the user. ShowSchool ends in UpdateYouthPointForMatchResult, which
 * can also be called from outside with points that aren't the user's own.
 */
using Quorvin.Model;
using Quorvin.Scene;

namespace Quorvin.GUI;

/// The school with its rank, and its stamina. A layout may leave out what it doesn't show.
public sealed class ActHeader : Component
{
    [Layout] readonly Text? actGaugeText, schoolNameText, rankText, youthPointText, youthPointTextPrefix, youthPointTextMax;
    [Layout] readonly Gauge? actBar, rankBar;
    [Layout] readonly SceneObject? schoolNameObject;

    /// <summary>
    /// 0 if the table has no rows.
    /// </summary>
    static int MaxRank => Master.ActGrowthCurve.ObjectList.Select(row => row.youthRank).DefaultIfEmpty().Max();

    protected override void OnStarted()
    {
        actGaugeText?.Value = "";
        schoolNameObject?.Active = false;
        Watch(() => Player.User.User?.CurrentAct, _ => ShowAct());
        Watch(() => Player.User.User, ShowSchool);
    }

    void ShowAct()
    {
        if (Player.User.User is not { } user) return;
        actGaugeText?.Value = Localize.I.Format("ActFormat", user.CurrentAct, user.actMax);
        actBar?.Value = user.actMax > 0 ? (float)user.CurrentAct / user.actMax : 0;
    }

    void ShowSchool(User? user)
    {
        if (user == null) return;
        schoolNameObject?.Active = TutorialData.GetTutorialFinished() && user.FullSchoolName != "";
        schoolNameText?.Value = user.FullSchoolName;
        rankText?.Value = $"{user.youthRank}";
        int needed = Master.ActGrowthCurve.ObjectList.Find(row => row.youthRank == user.youthRank)?.youthPoint ?? 0;
        // A rank with no row, or with a row that needs 0 points, is passed on as the highest rank
        // and so shows as full.
        UpdateYouthPointForMatchResult(user.youthPoint, needed, needed > 0 ? user.youthRank : MaxRank);
    }

    /// While a match result counts the points up.
    public void UpdateYouthPointForMatchResult(int current, int max, int rank)
    {
        bool full = rank >= MaxRank;
        // With 30 of 120 points the bar stands at 0.25 and the text tells of 90 more. At the
        // highest rank the bar is empty and youthPointTextMax takes the place of the number.
        rankBar?.Value = full || max <= 0 ? 0 : (float)current / max;
        youthPointText?.Value = full ? "" : Localize.I.Format("YouthRankPointRemains", max - current);
        youthPointText?.Object.Active = !full;
        youthPointTextPrefix?.Object.Active = !full;
        youthPointTextMax?.Object.Active = full;
    }
}
