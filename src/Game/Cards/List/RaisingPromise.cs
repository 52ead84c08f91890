namespace Quorvin.GUI;

/// What somebody who plays nowhere would bring the team, and what it takes.
/// <param name="Short">For her card.</param>
/// <param name="IsReady">The club holds it already.</param>
public sealed record RaisingPromise(string Short, string Words, bool IsReady)
{
    /// Null when the team would hardly notice it.
    public static RaisingPromise? Of(Prospect prospect)
    {
        var girl = prospect.Girl;
        if (prospect.Gain > 0)
            return new($"+{prospect.Gain:N0}", girl.NextGrowth is { Step: GrowthStep.Training, IsLimitBreak: false }
                ? Localize.I.Format("MemberRaiseNow", prospect.Gain, AutoTraining.FairShare(girl).Sum(stack => stack.amount)) : prospect.Words, IsReady: true);
        if (girl.CharacterMaster is not { } card || Forerunner.Of(card, Forerunner.OtherCardOf(girl.CharacterProfileId, girl.id)) is not { } before
            || before.LevelOf(card) is var level && level <= girl.level) return null;
        var daruma = new CharacterMaterial { characterId = AutoTraining.DarumaFor(girl).id };
        int missing = girl.GetTotalExpLevelAt(level) - girl.exp, worth = CharacterLevelupExtensions.GetLevelupExp(daruma, girl, null);
        return new($"Lv {level}", Localize.I.Format("MemberRaiseLater", level, before.Name, (missing + worth - 1) / worth), IsReady: false);
    }
}
