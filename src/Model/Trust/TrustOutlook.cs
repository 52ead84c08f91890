using Quorvin.Model.Master;
using Quorvin.Scene.Order;
using Quorvin.Scene.OrderFormation.Logic.BuddyAchievement;

namespace Quorvin.Model;

/// A preview of the team after everything that is possible for its trust: higher steps, supporters in the new
/// places, skills for their points, and the circles of friends that depend on trust.
public sealed class TrustOutlook
{
    readonly Dictionary<int, PlayerCharacterProfile> girls;

    /// <param name="steps">The possible step for each girl.</param>
    public TrustOutlook(IReadOnlyDictionary<int, TrustGrowthCurve> steps)
    {
        girls = Player.CharacterProfiles.OfTeam.ToDictionary(girl => girl.characterProfileId,
            girl => girl.CopyAt(steps.TryGetValue(girl.characterProfileId, out var step) ? (step.rank, step.level) : girl.Step).Settle());
        foreach (var (place, supporter) in new SupporterPool().For(girls.Values))
            girls[place.characterProfileId].TrustNodes.Find(node => node.trustNodeId == place.id)!.Fill(supporter.id);
        foreach (var girl in girls.Values) girl.Settle();
        Learners = [.. girls.Values.Where(girl => System.Enum.GetValues<SkillNodeType>().Any(type => girl.GetRemainSkillPoint(type) > 0))
            .Select(girl => girl.characterProfileId)];
        foreach (var girl in girls.Values) Teach(girl);
    }

    /// The girls who would learn a skill, in the order of the team.
    public IReadOnlyList<int> Learners { get; }

    /// The gain in strength.
    public int Gain
    {
        get
        {
            var cells = Player.Team.GetTeamCharacters().ConvertAll(cell =>
                cell.Character is { } girl ? cell.PlayedBy(girl.Trusting(girls[girl.CharacterProfileId])) : cell);
            var captain = Player.Team.Data?.order?.Captain is { } leader ? girls.GetValueOrDefault(leader.CharacterProfileId) : null;
            return TeamStrength.Of(cells, [.. captain?.CaptainSkills ?? []], Circles).Score.TotalScore - Player.Team.StrengthWith();
        }
    }

    List<BuddyAchievement> Circles
    {
        get
        {
            List<PlayerCharacterProfile> all = [.. girls.Values,
                .. Player.CharacterProfiles.Profiles.Where(girl => !girls.ContainsKey(girl.characterProfileId))];
            return Player.BuddyAchievement.BuddyAchievementOrder.ConvertAll(circle => circle.Master is not { } master ? circle
                : BuddyAchievement.CreateDummy(master, Math.Max(circle.rank, BuddyAchievementGrowthLogic.RankOf(master, all, Player.Buddies.Buddies))));
        }
    }

    static void Teach(PlayerCharacterProfile girl) => girl.characterProfileSkillCategories =
    [
        .. System.Enum.GetValues<SkillNodeType>().SelectMany(type => SkillPointSharing.ShareRest(girl, type))
            .Select(skill => new PlayerCharacterProfileSkillCategories { trustNodeSkillCategoryId = skill.trustNodeSkillCategoryId,
                point = skill.categoryLevel }),
    ];
}
