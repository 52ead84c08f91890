namespace Quorvin.Model;

// She comes back as another card. The game shows it beforehand, the server does it.
public partial class Character
{
    /// She as that card. What she has learned, broken and practised stays with her; the rarest begin anew at level 1.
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

    /// She as she will be at that level.
    public Character GrownTo(int later)
    {
        var grown = DeepCopy();
        grown.id = id;
        grown.AddExperience(GetTotalExpLevelAt(later) - exp);
        grown.RefreshStatus();
        return grown;
    }

    /// "2,496 at Lv 60": how strong she can become.
    public string OverallLater => Localize.I.Format("MemberLater", GetMaxLevel(), GrownTo(GetMaxLevel()).Evaluation.EvaluationScore);

    /// The first level at which she is as strong as she was before she began anew.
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
