using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.GUI;

/// What a new girl can do for the team.
/// <param name="IsBetter">She is better than the current player in her position, now or when raised.</param>
public sealed record ScoutPromise(string Words, bool IsBetter)
{
    public static bool IsFirstEvening => Player.Mypage.IsNewcomer || !TutorialData.GetTutorialFinished() || Player.Gacha.FirstTen != null;

    /// The level from which she is better than the current player in her position, or else her strengths.
    /// <param name="other">The girl's other card, which is compared first.</param>
    public static ScoutPromise Of(Character girl, Character? other = null)
    {
        var card = girl.CharacterMaster!;
        // On the first evening the player has just chosen her team, so the texts name the new
        // girl's strengths instead of a teammate whom she could replace.
        if ((other != null || !IsFirstEvening) && Forerunner.Of(card, other) is { } before)
        {
            int level = before.LevelOf(card);
            if (level > 0 && girl.Evaluation.EvaluationScore > before.Girl.Evaluation.EvaluationScore && before.GainBy(girl) is null or > 0)
                return new(WordsOfNow(girl) ?? Localize.I.Format("ScoutStrongerNow", before.Name), IsBetter: true);
            if (level > 0) return new(before.WordsAt(Math.Max(level, girl.level + 1)), IsBetter: true);
            if (Master.Character.Get(Master.Awakening.GetUpperLimitAwakeningCharacterId(card.id)) is { } awakened
                && before.IsPassedBy(awakened, awakened.GetMaxLevel(false)))
                return new(Localize.I.Format("ScoutStrongerAwakened", before.Name), IsBetter: true);
        }
        return new(Localize.I.Format("GiftStrength", Localize.I.Get(BestAbility.Of(card))), IsBetter: false);
    }

    /// The same change that the button for the better line-up makes. Null when she wouldn't be a starter.
    static string? WordsOfNow(Character girl) => Substitution.For(girl) is { Substitution: { IsForBench: false, Replaced: { } replaced } } way
        ? Localize.I.Format("ScoutGainNow", new Forerunner(replaced, replaced.CharacterProfileId == girl.CharacterProfileId, 0).Name, way.Gain) : null;

    /// How far the club can raise her at once.
    public static string? ReadyFor(ICharacter girl) => !IsFirstEvening && Player.Character.GetCharacterById(girl.Id) is { isNew: true,
        NextGrowth: { Step: GrowthStep.Training, IsLimitBreak: false, After.level: var level } } ? Localize.I.Format("ScoutReady", level) : null;

    /// What she grows into. Without an awakening her friends in the line-up are glad of her.
    public static string NextOf(Model.Master.Character card)
    {
        // Compared with a trained team, new girls would look useless.
        if (IsFirstEvening && TutorialData.GetTutorialFinished()) return Localize.I.Get("ScoutCatchesUp");
        if (NextAwakening.WordsOf(card) is { } words) return words;
        var circles = Master.BuddyAchievementCharacter.Where(friend => friend.characterProfileId == card.characterProfileId)
            .Select(friend => friend.buddyAchievementId).ToHashSet();
        var friends = Master.BuddyAchievementCharacter.Where(friend => circles.Contains(friend.buddyAchievementId))
            .Select(friend => friend.characterProfileId).ToHashSet();
        return Player.Team.GetCharactersInOrder().Find(girl => girl.CharacterProfileId != card.characterProfileId && friends.Contains(girl.CharacterProfileId))
            is { } known ? Localize.I.Format("ScoutFriend", known.ProfileMaster?.CardName) : Localize.I.Get("ScoutNextMerge");
    }
}
