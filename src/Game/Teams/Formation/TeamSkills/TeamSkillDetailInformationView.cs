/*
 * Explains one rank of one kind of bonus at a time, with texts and pictures from the master
 * tables. The fields type, rank and element are the whole state: Show, the arrows and the element
 * toggles change them, and each path ends in ShowDetail, which redraws the page from them. RowOf
 * chooses the table that fits the kind. Show starts a new kind at its first rank and switches the
 * first element toggle on.
 */
using Quorvin.Dialog.TeamSkillInformation;
using Quorvin.Model.Master;
using Quorvin.Model.TeamSkill;
using Quorvin.Scene.OrderFormation.UI;
using R3;
using Element = Quorvin.Model.Enum.Element;

namespace Quorvin.Dialog.TeamSkillDetail;

/// Pages through the ranks of one kind of bonus.
public sealed class TeamSkillDetailInformationView : Component
{
    [Layout] readonly TeamSkillThumbnail thumbnail = null!;
    [Layout] readonly BaseRankIcon baseRankIcon = null!;
    [Layout] readonly Text rankNumber = null!, title = null!, effectDescription = null!, condition = null!;
    [Layout] readonly Marks levelStars = null!;
    [Layout] readonly Button leftArrowButton = null!, rightArrowButton = null!;
    [Layout] readonly SceneObject elementToggleGroup = null!;

    /// Indexed by the numbers of the elements.
    [Layout] readonly List<Toggle> elementToggles = [];

    TeamSkillBonusType type;
    Element element = Element.Flower;
    int rank;

    /// <summary>
    /// Depends on type: the base rank has pages from 1, the other kinds only from the rank at which
    /// bonuses start.
    /// </summary>
    int FirstRank => type == TeamSkillBonusType.BaseRank ? 1 : TeamSkillOracle.BonusStartRank;

    protected override void OnCreated()
    {
        leftArrowButton.OnClick(() => Turn(-1));
        rightArrowButton.OnClick(() => Turn(1));
        foreach (var (i, toggle) in elementToggles.Index())
            Own(toggle.Changes.Subscribe(on =>
            {
                // A toggle that goes off reports too; without this check it would put its own
                // element in place of the chosen one.
                if (!on) return;
                element = (Element)i;
                ShowDetail();
            }));
    }

    public void Show(TeamSkillBonusType bonusType)
    {
        type = bonusType;
        // Needs the new type, since FirstRank reads it. In the opposite order the page could open
        // at the first rank of the previous kind.
        rank = FirstRank;
        elementToggleGroup.Active = type is TeamSkillBonusType.ElementCount or TeamSkillBonusType.Lead or TeamSkillBonusType.Cleanup
            or TeamSkillBonusType.Bottom;
        // ShowDetail is still called below, so the page is redrawn even if this toggle was on
        // already and has no change to report.
        elementToggles[0].IsOn = true;
        ShowDetail();
    }

    void Turn(int step)
    {
        // Keeps the rank within the pages of this kind: a step of -1 from FirstRank stays at
        // FirstRank.
        rank = Math.Clamp(rank + step, FirstRank, TeamSkillOracle.MaxRank);
        ShowDetail();
    }

    void ShowDetail()
    {
        leftArrowButton.Object.Active = rank > FirstRank;
        rightArrowButton.Object.Active = rank < TeamSkillOracle.MaxRank;
        int level = TeamSkillOracle.LevelOf(rank);
        rankNumber.Value = Localize.I.Format("TeamSkillRankNumber", rank);
        (levelStars.Value, levelStars.Object.Active) = (level, level > 0);
        // The number of stars comes from the level of the highest rank, while their value is the
        // level of this one. Ranks of level 0 hide them.
        levelStars.Count = TeamSkillOracle.LevelOf(TeamSkillOracle.MaxRank);

        // Null when the table has no row for this rank. The texts then become empty, and the
        // thumbnail gets image 0 and false as its last argument.
        var row = RowOf(type);
        (title.Value, effectDescription.Value, condition.Value) = (row?.Title ?? "", row?.EffectDescription ?? "", row?.ConditionDescription ?? "");
        bool isBase = type == TeamSkillBonusType.BaseRank;
        (baseRankIcon.Object.Active, thumbnail.Object.Active) = (isBase, !isBase);
        if (isBase) baseRankIcon.Show(rank);
        else thumbnail.Set(row?.ImageId ?? 0, rank, row != null);
    }

    /// <summary>
    /// Uses the element just for the four kinds for which Show displays the element toggles, so
    /// both lists must change together. A kind without its own arm ends up as the center line.
    /// </summary>
    TeamSkillRow? RowOf(TeamSkillBonusType type) => type switch
    {
        TeamSkillBonusType.BaseRank => Master.TeamSkillRank.GetByRank(rank),
        TeamSkillBonusType.ElementCount => Master.TeamSkillElementCount.GetByRankAndElement((int)element, rank),
        TeamSkillBonusType.Lead => Batting(TeamSkillElementBattingOrder.TargetBattingOrderType.Lead),
        TeamSkillBonusType.Cleanup => Batting(TeamSkillElementBattingOrder.TargetBattingOrderType.Cleanup),
        TeamSkillBonusType.Bottom => Batting(TeamSkillElementBattingOrder.TargetBattingOrderType.Bottom),
        TeamSkillBonusType.Pitcher => Master.TeamSkillPitcher.GetByRank(rank),
        TeamSkillBonusType.Infielder => Fielding(TeamSkillPosition.TargetPositionType.Infielder),
        TeamSkillBonusType.Outfielder => Fielding(TeamSkillPosition.TargetPositionType.Outfielder),
        _ => Fielding(TeamSkillPosition.TargetPositionType.CenterLine),
    };

    TeamSkillElementBattingOrder? Batting(TeamSkillElementBattingOrder.TargetBattingOrderType target) =>
        Master.TeamSkillElementBattingOrder.GetByRankAndElement((int)element, target, rank);
    TeamSkillPosition? Fielding(TeamSkillPosition.TargetPositionType target) => Master.TeamSkillPosition.GetByPositionAndRank(target, rank);
}
