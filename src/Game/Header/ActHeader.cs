/*
 * Two watches, begun in OnStarted, feed the header: stamina goes through ActTexts, and the user
 * goes to ShowSchool, which looks up the rank's row in the growth table and passes its points to
 * ShowPoints. Parts missing from the layout are skipped.
 */
using Quorvin.Model.Master;

namespace Quorvin.GUI;

/// The school with its rank, and its stamina. A layout may leave out what it doesn't show.
public sealed class ActHeader : Component
{
    [Layout] readonly Text? actGaugeText, schoolNameText, rankText, youthPointText, youthPointTextPrefix, youthPointTextMax;
    [Layout] readonly Gauge? actBar, rankBar;
    [Layout] readonly SceneObject? schoolNameObject;
    [Layout] readonly Button? rankButton;

    static ActGrowthCurve? Highest => Master.ActGrowthCurve.ObjectList.MaxBy(row => row.youthRank);

    protected override void OnCreated() => rankButton?.OnOneClick(ItemObtainingRouteDialog.LookForRankPoints);

    protected override void OnStarted()
    {
        // Clears what the layout contains, because both watchers leave the widgets alone while
        // there is no user.
        actGaugeText?.Value = "";
        schoolNameObject?.Active = false;
        Watch(() => ActTexts.Act, act => ActTexts.Show(act, actGaugeText, actBar));
        Watch(() => Player.User.User, ShowSchool);
    }

    void ShowSchool(User? user)
    {
        if (user == null) return;
        schoolNameObject?.Active = user.FullSchoolName != "";
        schoolNameText?.Value = user.FullSchoolName;
        rankText?.Value = $"{user.youthRank}";
        // An unknown rank uses the row of the highest one.
        var row = Master.ActGrowthCurve.ObjectList.Find(row => row.youthRank == user.youthRank) ?? Highest;
        // The highest row counts as full, so an unknown rank does too. With an empty table both
        // sides are null, which also means full, with a maximum of 0.
        ShowPoints(user.youthPoint, row?.youthPoint ?? 0, row == Highest);
        rankButton?.Get<Hint>()!.Words = WithNextOpening(Localize.I.Get("SchoolRankHint"), user.youthRank);
    }

    /// Adds what the next rank with an unlock will unlock.
    public static string WithNextOpening(string words, int rank)
    {
        // Takes the lowest rank above the given one that has an unlock text: with texts for 5 and
        // 10, rank 5 leads to 10. Without a match the result is 0, and the words stay as they are.
        int next = Master.ActGrowthCurve.ObjectList.Select(row => row.youthRank).Order()
            .FirstOrDefault(row => row > rank && Localize.I.HasKey($"SchoolRankOpens{row}"));
        return next == 0 ? words : Localize.I.Format("SchoolRankNext", words, next, Localize.I.Get($"SchoolRankOpens{next}"));
    }

    void ShowPoints(int current, int max, bool full)
    {
        // 30 of 120 points fill a quarter of the bar and leave 90 to show.
        rankBar?.Value = max > 0 ? (float)current / max : 0;
        youthPointText?.Value = Localize.I.Format("YouthRankPointRemains", Math.Max(0, max - current));
        youthPointText?.Object.Active = !full;
        youthPointTextPrefix?.Object.Active = !full;
        youthPointTextMax?.Object.Active = full;
    }
}
