namespace Quorvin.Model;

// Awakening turns her into another card. The game uses this for previews, and the server for the result.
public partial class Character
{
    /// The girl as that card. She keeps her skills, limit breaks and drill points; UR cards start again at level 1.
    public Character Awakened(Master.Character card)
    {
        bool beginsAnew = card.Rarity > RarityEnum.SSR;
        var after = card.CreateCharacter(beginsAnew ? 1 : level);
        if (!beginsAnew) after.exp = exp;
        (after.id, after.favorite, after.condition, after.awakedCount) = (id, favorite, condition, awakedCount + 1);
        (after.excesses, after.statusEffort) = (new(excesses), statusEffort?.Clone());
        after.potential = Potential.Map((rank, kind) => kind(after.Potential) is var own && own > rank ? own : rank);
        after.breakingBalls = BetterPitches(after);
        after.skills =
        [
            .. after.InbornSkills.Concat(InbornSkills).GroupBy(skill => skill.SkillMaster?.skillTreeId)
                .Select(tree => tree.MaxBy(skill => skill.SkillMaster?.level)!),
            .. LearnedSkills,
        ];
        return after;
    }

    /// The girl at that level.
    public Character GrownTo(int later)
    {
        var grown = DeepCopy();
        grown.id = id;
        grown.AddExperience(GetTotalExpLevelAt(later) - exp);
        grown.RefreshStatus();
        return grown;
    }

    /// Her future strength: "2,496 at Lv 60".
    public string OverallLater => Localize.I.Format("MemberLater", GetMaxLevel(), GrownTo(GetMaxLevel()).Evaluation.EvaluationScore);

    /// The first level at which she is as strong as before the awakening.
    public int LevelToMatch(Character before)
    {
        int low = level, high = GetMaxLevel();
        while (low < high)
        {
            int middle = (low + high) / 2;
            if (GrownTo(middle).Evaluation.EvaluationScore < before.Evaluation.EvaluationScore) low = middle + 1;
            else high = middle;
        }
        return low;
    }

    List<BreakingBall> BetterPitches(Character other)
    {
        int? best = (GetBestPitch() ?? other.GetBestPitch())?.breakingBallId;
        return [.. BreakingBalls.Concat(other.BreakingBalls).GroupBy(ball => ball.breakingBallId).Take(MostBreakingBalls)
            .Select(same => new BreakingBall { breakingBallId = same.Key, level = same.Max(ball => ball.level), skilled = same.Key == best })];
    }
}
