using Quorvin.Characters;
using Quorvin.Dirarorev.Data;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.GUI;

/// One of those who have come, large and in full.
public sealed class SingleGachaResult : Component
{
    Model.Master.Episode? meeting;
    Character? first; // with whose card hers can be merged

    [Layout] readonly LiveFigure figure = null!;
    [Layout] readonly RarityPlate rarity = null!;
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly SceneObject newIcon = null!;
    [Layout] readonly Text characterName = null!, characterClassName = null!, words = null!, best = null!, level = null!;

    [Layout] readonly Button meetingButton = null!, mergeButton = null!, trainButton = null!;

    /// Her card.
    public ulong Shown { get; private set; }

    protected override void OnCreated()
    {
        meetingButton.OnOneClick(() => DirarorevMainScene.ChangeScene(new DirarorevParameter
        {
            File = meeting!.scriptName, Label = meeting.startLabel, EnableSkipAll = true, FinishCallback = () => { },
        }, SceneOption.Additive));
        mergeButton.OnOneClick(() => CharacterTrainingScene.ChangeScene(first!.id, [Shown], []));
        trainButton.OnOneClick(() => CharacterTrainingScene.ChangeScene(Shown));
    }

    /// <param name="isNewcomer">The club hasn't known her until now.</param>
    public void SetCharacter(ICharacter character, bool isNewcomer)
    {
        if (character.CharacterMaster is not { } card || card.IsMaterial() || card.GetCharacterProfile() is not { } profile) return;
        figure.Shot = card.Arriving() with { Crop = "card-standing" };      // small girls show their face, too
        rarity.Rarity = character.Rarity;
        position.Position = card.MarkedPosition;
        bool isNew = character is Character { isNew: true };
        characterName.Value = profile.FullName;
        level.Value = $"Lv {character.Level}";
        characterClassName.Value = card.asKnownAs;
        Shown = character.Id;
        var other = Forerunner.OtherCardOf(profile.id, Shown);
        // A card that has come with hers doesn't play yet.
        var known = other is { isNew: true } && Player.Team.GetCharactersInOrder().TrueForAll(girl => girl.id != other.id) ? null : other;
        var (promise, isPromising) = BestOf(character as Character ?? card.CreateCharacter(1), card, known);
        // Merged with a weaker card than that, hers would bring the team nothing; a form that she doesn't have yet may outgrow the other.
        first = !(isNew && isPromising) && TutorialData.GetTutorialFinished() && other?.Rarity >= character.Rarity ? other : null;
        bool breaksLimit = CharacterLevelupExtensions.IsPossibleExcesses(character, first);
        if (!breaksLimit && (IsFirstEvening || first?.IsMaxLevel() == true)) first = null;
        words.Value = first != null ? Localize.I.Format(breaksLimit ? "ScoutSecondCard" : "ScoutWeaker", profile.CardName) : other != null
            ? promise : profile.description;
        mergeButton.Object.Find<Text>("label").Key = breaksLimit ? "TrainingBreaksTitle" : "MemberTrain";
        (mergeButton.Object.Active, trainButton.Object.Active) = (first != null, first == null && isPromising && !IsFirstEvening);
        newIcon.Active = isNewcomer;
        // Of somebody who is known only what her new card brings is said.
        best.Object.Parent!.Active = other == null;
        best.Value = $"{promise}\n{NextOf(card)}";
        // Nobody is met for the first time twice.
        meeting = isNew && other == null ? Master.Episode.Get(card.firstTimeEncounterEpisodeId) : null;
        meetingButton.Object.Active = meeting != null;
    }

    static bool IsFirstEvening => Player.Mypage.IsNewcomer || !TutorialData.GetTutorialFinished() || Player.Gacha.FirstTen != null;

    /// She is better than whoever plays at her position now, or can become it.
    public static bool IsPromising(Character girl) => girl.CharacterMaster is { } card && BestOf(girl, card, null).IsBetter;

    /// What she grows into. Without an awakening her friends in the line-up are glad of her.
    static string NextOf(Model.Master.Character card)
    {
        // Beside a trained team the new girls seem useless.
        if (IsFirstEvening && TutorialData.GetTutorialFinished()) return Localize.I.Get("ScoutCatchesUp");
        if (NextAwakening.WordsOf(card) is { } words) return words;
        var circles = Master.BuddyAchievementCharacter.Where(friend => friend.characterProfileId == card.characterProfileId)
            .Select(friend => friend.buddyAchievementId).ToHashSet();
        return Player.Team.GetCharactersInOrder().Find(girl => girl.CharacterProfileId != card.characterProfileId && Master.BuddyAchievementCharacter
            .Any(friend => friend.characterProfileId == girl.CharacterProfileId && circles.Contains(friend.buddyAchievementId))) is { } known
            ? Localize.I.Format("ScoutFriend", known.ProfileMaster?.CardName) : Localize.I.Get("ScoutNextMerge");
    }

    /// The same change that a press on the better line-up makes. Null when she wouldn't start.
    static string? WordsOfNow(Character girl) => Substitution.For(girl) is { Substitution: { IsForBench: false, Replaced: { } replaced } } way
        ? Localize.I.Format("ScoutGainNow", new Forerunner(replaced, replaced.CharacterProfileId == girl.CharacterProfileId, 0).Name, way.Gain) : null;

    /// From when on she is better than whoever plays there now, or else what she is good at.
    /// <param name="other">Her own other card is the first to compare with.</param>
    static (string Words, bool IsBetter) BestOf(Character girl, Model.Master.Character card, Character? other)
    {
        // Whoever has just chosen her team with care hears what the new girl is good at, not which of the others she could replace.
        if ((other != null || !IsFirstEvening) && Forerunner.Of(card, other) is { } before)
        {
            int level = before.LevelOf(card);
            if (level > 0 && girl.Evaluation.EvaluationScore > before.Girl.Evaluation.EvaluationScore && before.GainBy(girl) is null or > 0)
                return (WordsOfNow(girl) ?? Localize.I.Format("ScoutStrongerNow", before.Name), true);
            if (level > 0) return (Localize.I.Format("ScoutStronger", before.Name, Math.Max(level, girl.level + 1)), true);
            if (Master.Character.Get(Master.Awakening.GetUpperLimitAwakeningCharacterId(card.id)) is { } awakened
                && before.IsPassedBy(awakened, awakened.GetMaxLevel(false)))
                return (Localize.I.Format("ScoutStrongerAwakened", before.Name), true);
        }
        return (Localize.I.Format("GiftStrength", Localize.I.Get(BestAbility.Of(card))), false);
    }
}
