using Quorvin.Match;

namespace Quorvin.Scene.MyPage;

/// The next opponent, and the reward for winning: on the steps usually a new member, at their end and in the league a prize. The
/// opponent's captain stands on the mound. At bat is the player's captain, or the girl who is about to make her first start.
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
        // The player hasn't met her yet, so her school is named instead.
        words.Value = story != null ? Localize.I.Format("StairStoryDetailBody", story.titlePrefix, story.title)
            : between > 0 && goal.chapter == 0 ? Localize.I.Format("HomePromotionAhead", between)
            : Localize.I.Format(between < 0 ? "HomeRivalBeaten" : goal.chapter == 0 ? "HomePromotionNext" : "HomeRivalNext", rival.SchoolName);
        foreach (var (i, step) in steps.Index())
        {
            step.Object.Active = between > 0 && goal.chapter == 0 && i < goal.games - 1;      // hidden when she is the next opponent
            step.IsWon = i < goal.won;
        }
        promise.Object.Active = rival != goal && goal.newcomers > 0;
        promise.Value = Localize.I.Format(goal.winsToScout > 0 ? "HomeWinsToScout" : "HomeReadyToScout", goal.winsToScout, goal.newcomers);
        foreach (var part in new Component[] { prizeWord, gem, prize }) part.Object.Active = !promise.Object.Active;
        prize.Value = $"{goal.gems}";
        if ((Debutante.Now ?? Player.Team.Data?.order?.CreateMyOrder().GetCaptainCharacter())?.Character is { } star)
            batter.SetImage(star.CharacterProfileId, mirrored: false);
        pitcher.SetImage(rival.captain, mirrored: false, rival.uniform);
        banner.Picture = Picture.Find($"ui/parts/rival-{goal.chapter}");
        banner.Object.Active = banner.Picture != null && rival == goal;
    }
}
