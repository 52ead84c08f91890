namespace Quorvin.GUI;

/// Why a girl should be trained next: what she would bring the team, and what it takes.
/// <param name="Short">For her card.</param>
/// <param name="Gain">In the team's strength, with what the club holds already. 0 if it lacks something.</param>
public sealed record RaisingPromise(Character Girl, string Short, string Words, int Gain)
{
    public bool IsReady => Gain > 0;

    /// The best step for the team as it is, then everybody who would get a place in it. Each takes a moment to find; null for those
    /// whom the team would hardly notice.
    public static IEnumerable<RaisingPromise?> Find()
    {
        var best = BestTraining.Find();
        if (best?.Gain > 0 && Player.Character.NextToTrain() is { NextGrowth: { } growth } member)
            yield return Now(member, Player.Team.ToldGainBy(growth.After), growth.WordsWithGain(member.ProfileMaster?.CardName));
        foreach (var prospect in Prospect.Compare(forTrainer: best == null)) yield return Of(prospect);
    }

    public static RaisingPromise? Of(Prospect prospect)
    {
        var girl = prospect.Girl;
        if (prospect.Gain > 0)
            return Now(girl, prospect.Gain, girl.NextGrowth is { Step: GrowthStep.Training, IsLimitBreak: false }
                ? Localize.I.Format("MemberRaiseNow", prospect.Gain, AutoTraining.FairShare(girl).Sum(stack => stack.amount)) : prospect.Words);
        if (girl.CharacterMaster is not { } card || Forerunner.Of(card, Forerunner.OtherCardOf(girl.CharacterProfileId, girl.id)) is not { } before
            || before.LevelOf(card) is var level && level <= girl.level) return null;
        var daruma = new CharacterMaterial { characterId = AutoTraining.DarumaFor(girl).id };
        int missing = girl.GetTotalExpLevelAt(level) - girl.exp, worth = CharacterLevelupExtensions.GetLevelupExp(daruma, girl, null);
        return new(girl, Localize.I.Format("MemberRaiseTo", level),
            Localize.I.Format("MemberRaiseLater", level, before.Name, (missing + worth - 1) / worth), Gain: 0);
    }

    static RaisingPromise? Now(Character girl, int gain, string words) =>
        gain > 0 ? new(girl, Localize.I.Format("MemberRaise", gain), words, gain) : null;
}
