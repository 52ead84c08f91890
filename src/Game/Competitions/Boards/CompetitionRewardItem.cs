/*
 * Fills one row of CompetitionRewardScene for either a class or a range of places, depending on
 * which ShowReward is called. Both end in ShowItem, which shows the rewards as icons.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene.Competition;

/// The rewards for a class or a place.
public sealed class CompetitionRewardItem : Component
{
    [Layout] readonly ClassIcon classIcon = null!;
    [Layout] readonly SceneObject itemBase = null!, obtainedMask = null!;
    [Layout] readonly GiftableObjectIcon itemOrigin = null!;
    [Layout] readonly Text rankingText = null!;

    readonly List<GiftableObjectIcon> icons = [];

    public void ShowReward(IReadOnlyList<CompetitionClassReward> classRewards, bool obtained)
    {
        // The list must not be empty. Only its first reward decides the class shown, so all of
        // them should belong to the same class.
        var row = Master.CompetitionClass.Get(classRewards[0].competitionClassId);
        classIcon.SetClass(classRewards[0].competitionClassId);
        rankingText.Value = row?.title ?? "";
        obtainedMask.Active = obtained;
        ShowItem(classRewards);
    }

    /// <param name="until">The last place of the range; null when it has no end.</param>
    public void ShowReward(CompetitionRankRewardSheet sheet, int? until)
    {
        classIcon.Object.Active = obtainedMask.Active = false;
        string first = Localize.I.Format("CompetitionRankNumber", sheet.rankingNumber);
        // A range from 4 to 10 shows both places around "~", a range from 4 to 4 only the first,
        // and one without an end stops after "~".
        rankingText.Value = until == sheet.rankingNumber ? first : $"{first} ~ {(until == null ? "" : Localize.I.Format("CompetitionRankNumber", until))}";
        ShowItem(sheet.RewardContents);
    }

    void ShowItem(IReadOnlyList<ItemDataBase> rows)
    {
        // Icons are kept between calls and copied only when there are too few: with 3 icons and 5
        // rows, two are added. Each copy thus registers its popup once.
        while (icons.Count < rows.Count)
        {
            icons.Add(itemOrigin.Object.Copy<GiftableObjectIcon>(itemBase));
            icons[^1].RegisterItemDetailPopup();
        }
        icons.Fill(rows, (icon, row) => icon.SetGiftItem(row.GiftableType, row.GiftableId, row.Amount));
    }
}
