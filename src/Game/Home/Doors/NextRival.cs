using Quorvin.Characters;
using Quorvin.Match;

namespace Quorvin.Scene.MyPage;

/// Whom the school plays next, and what winning brings: on the steps somebody new before long, at their end and in the league a prize. She waits on
/// the mound already, for the captain, or for whose first start comes next.
public sealed class NextRival : Component
{
    [Layout] readonly Text words = null!, promise = null!, prizeWord = null!, prize = null!;
    [Layout] readonly RivalStep[] steps = null!;
    [Layout] readonly DressedFigure batter = null!, pitcher = null!;
    [Layout] readonly Image banner = null!, gem = null!;

    public void Show()
    {
        var goal = Player.Mypage.Data?.mypage?.goal;
        Object.Active = goal != null;
        if (goal == null) return;
        int between = goal.games - goal.won - 1;
        var story = Master.OrivelleStairsStoryStage.Get(Player.Mypage.Data?.mypage?.NextStory?.number ?? 0);
        var rival = between > 0 && goal.next != null ? goal.next : goal;
        // Nobody has heard of her before they meet, so her school stands for her.
        words.Value = story != null ? Localize.I.Format("StairStoryDetailBody", story.titlePrefix, story.title)
            : between > 0 && goal.chapter == 0 ? Localize.I.Format("HomePromotionAhead", between)
            : Localize.I.Format(between < 0 ? "HomeRivalBeaten" : goal.chapter == 0 ? "HomePromotionNext" : "HomeRivalNext", rival.SchoolName);
        foreach (var (i, step) in steps.Index())
        {
            step.Object.Active = between > 0 && goal.chapter == 0 && i < goal.games - 1;      // once she is next they say nothing more
            step.IsWon = i < goal.won;
        }
        promise.Object.Active = rival != goal && goal.winsToScout > 0;
        promise.Value = Localize.I.Format("HomeWinsToScout", goal.winsToScout, goal.newcomers);
        foreach (var part in new Component[] { prizeWord, gem, prize }) part.Object.Active = !promise.Object.Active;
        prize.Value = $"{goal.gems}";
        if ((Debutante.Now ?? Player.Team.Data?.order?.CreateMyOrder().GetCaptainCharacter())?.Character is { } star)
            batter.SetImage(star.CharacterProfileId, mirrored: false);
        pitcher.SetImage(rival.captain, mirrored: false, rival.uniform);
        banner.Picture = Picture.Find($"ui/parts/rival-{goal.chapter}");
        banner.Object.Active = banner.Picture != null && rival == goal;
    }
}
