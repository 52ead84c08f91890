/*
 * Fills three reward lists when the scene starts: the places among all, the places in the feather
 * ranking, and the rounds played. Each tab then writes its own caption and number through Show.
 * The status supplies the event's id and its end, the detail supplies the school's ranks and
 * rounds.
 */
using Quorvin.Scene.Ranking;

namespace Quorvin.Scene;

/// The rewards of a scarecrow event: for the final place in both rankings, and for the rounds played.
[TipsTag("match")]
[SceneManifest("ScarecrowReward", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class ScarecrowRewardScene : SceneBase<ScarecrowRewardScene, ScarecrowRewardScene.Argument>
{
    public sealed record Argument(ScarecrowStatus Status, ScarecrowDetail Detail);

    [Layout] readonly TabController tabMenu = null!;
    [Layout] readonly RankingRankReward allRankingRewardPart = null!, featherRankingRewardPart = null!;
    [Layout] readonly RankingPointReward matchTimeRewardPart = null!;
    [Layout] readonly Text caption = null!, number = null!;

    protected override void SceneStart(Argument? argument)
    {
        if (argument == null)
        {
            Log.Error("The rewards opened without an event");
            return;
        }
        var (id, detail, types) = ((int)argument.Status.id, argument.Detail, SharedConstants.I.scarecrow.rankingType);
        // From the end of the games on, both place lists mark the school's own range.
        bool isResultTerm = TimeManager.Now >= argument.Status.GameEndAt;
        // A school that is missing from a ranking gets 0, which InitContent takes as having no
        // place, so nothing is marked or scrolled to.
        int RankIn(int type) => detail.GetRankingOf(type)?.rank ?? 0;
        allRankingRewardPart.InitContent(RankReward.OfScarecrow(id, types.all), RankIn(types.all), isResultTerm);
        featherRankingRewardPart.InitContent(RankReward.OfScarecrow(id, types.feather), RankIn(types.feather), isResultTerm);
        matchTimeRewardPart.SetRewardData(RankingPointRewardElement.Data.OfScarecrow(id, detail.totalMatchTimes), "ScarecrowTotalMatchTimeRewardUnit");
        tabMenu.SetTabClickAction(0, () => Show("RankingOwnPlace", RankIn(types.all)));
        tabMenu.SetTabClickAction(1, () => Show("RankingOwnPlace", RankIn(types.feather)));
        tabMenu.SetTabClickAction(2, () => Show("ScarecrowRounds", detail.totalMatchTimes));
        // Comes last, so that the actions are set when the first tab is chosen.
        tabMenu.SetTab(0);
    }

    void Show(string key, int value) => (caption.Value, number.Value) = (Localize.I.Get(key), RankingCommon.GetStringOfValueOrConvertHyphen(value, value));
}
