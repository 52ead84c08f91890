using Quorvin.Match;

namespace Quorvin.Scene.MyPage;

/// Who stands in the way of the next great victory, how many games lead to her and what it brings. She waits on the mound already, for the captain, or for whose first start comes next.
public sealed class NextRival : Component
{
    [Layout] readonly Text words = null!, prize = null!;
    [Layout] readonly Shape[] steps = null!;
    [Layout] readonly DressedFigure batter = null!, pitcher = null!;
    [Layout] readonly Image banner = null!;

    public void Show()
    {
        var goal = Player.Mypage.Data?.mypage?.goal;
        Object.Active = goal != null;
        if (goal == null) return;
        int between = goal.games - goal.won - 1;
        // Nobody has heard of her before they meet, so her school stands for her.
        string key = between switch { > 0 when goal.chapter == 0 => "HomePromotionAhead", > 0 => "HomeRivalAhead", 0 => "HomeRivalNext", _ => "HomeRivalBeaten" };
        words.Value = Localize.I.Format(key, goal.SchoolName, between);
        foreach (var (i, step) in steps.Index())
        {
            step.Object.Active = between > 0 && i < goal.games - 1;      // once she is next they say nothing more
            step.Fill = Theme.Colour(i < goal.won ? "accent.500" : "ink.navyDeep");
        }
        prize.Value = $"{goal.gems}";
        if ((Debutante.Now ?? Player.Team.Data?.order?.CreateMyOrder().GetCaptainCharacter())?.Character is { } star) batter.SetImage(star.CharacterProfileId, mirrored: false);
        pitcher.SetImage(goal.captain, mirrored: false);
        banner.Picture = Picture.Find($"ui/parts/rival-{goal.chapter}");
        banner.Object.Active = banner.Picture != null;
    }
}
