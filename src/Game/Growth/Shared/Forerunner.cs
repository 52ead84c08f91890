namespace Quorvin.GUI;

/// Somebody whom a card can outgrow: the girl's own other card, or else whoever plays at her position.
/// <param name="Strength">What she has to pass.</param>
public sealed record Forerunner(Character Girl, bool IsHerself, int Strength)
{
    public string Name => IsHerself ? Localize.I.Format("ScoutOtherCard", Girl.ProfileMaster?.CardName)
        : Place is { } place ? Localize.I.Format("ScoutPlayerAt", Girl.ProfileMaster?.CardName, Position.GetPositionName(place).ToLowerInvariant())
        : Girl.ProfileMaster?.CardName ?? "";

    /// Where the card would play for her, if that isn't the position it is marked with.
    Position.Index? Place { get; init; }

    /// <param name="other">Her own other card is the first to compare with. Where it doesn't start, whoever does comes after it.</param>
    public static Forerunner? Of(Model.Master.Character card, Character? other)
    {
        var nine = Player.Team.GetTeamCharacters().Where(cell => cell.IsStartingMember).Select(cell => cell.Character).OfType<Character>().ToList();
        var starter = nine.Where(girl => girl.GetThumbnailPositionIndex() == (Position.Index)card.thumbnailPrimaryPosition
            && girl.CharacterProfileId != card.characterProfileId)
            .MaxBy(girl => girl.Evaluation.EvaluationScoreRaw) is { } girl ? Starter(girl, card) : null;
        if (starter?.IsPassedBy(card, card.GetMaxLevel(false)) != true) starter = Elsewhere(card, nine) ?? starter;
        if (other == null) return starter;
        // Nobody need train a second card only because the first one isn't trained yet.
        var herself = new Forerunner(other, IsHerself: true,
            Math.Max(other.Evaluation.EvaluationScore, other.CharacterMaster?.CreateCharacter(other.GetMaxLevel()).Evaluation.EvaluationScore ?? 0));
        if (nine.Exists(girl => girl.id == other.id) || herself.LevelOf(card) == 0) return herself;
        // To be better than a card that doesn't play helps nobody.
        return starter?.LevelOf(card) > 0 || !Player.Team.GetCharactersInOrder().Contains(other) ? starter : herself;
    }

    static Forerunner Starter(Character girl, Model.Master.Character card) => new(girl, IsHerself: false, girl.Evaluation.EvaluationScore)
    {
        Place = !girl.IsPitcher() && Player.Team.GetTeamCharacters().Find(cell => cell.id == girl.id)?.Position is { } place
            && place != (Position.Index)card.thumbnailPrimaryPosition ? place : null,
    };

    /// At another position that she plays well, where the team would gain most by her.
    static Forerunner? Elsewhere(Model.Master.Character card, List<Character> nine)
    {
        var grown = card.CreateCharacter(card.GetMaxLevel(false));
        return grown.IsPitcher() ? null : Player.Team.GetTeamCharacters()
            .Where(cell => cell.IsStartingMember && cell.IsOpenTo(grown)
                && grown.FielderStatus?.suitability[cell.Position] >= (int)PositionSuitabilityEnum.SingleCircle)
            .Select(cell => nine.Find(girl => girl.id == cell.id)).OfType<Character>().Where(girl => girl.CharacterProfileId != card.characterProfileId)
            .Select(girl => Starter(girl, card)).Where(starter => starter.IsPassedBy(card, grown.level)).MaxBy(starter => starter.GainBy(grown));
    }

    /// Somebody of the best cards who only lacks levels to start, and could practise for them now.
    /// <returns>The one who lacks fewest.</returns>
    public static (Character Girl, int Levels)? NextToPractise()
    {
        const int MostTried = 3;
        var team = Player.Team.GetCharactersInOrder();
        return Player.Drill.WaitingCharacters().Where(girl => girl.Rarity >= RarityEnum.SSR && Player.Drill.HasRoomFor(girl)
                && !team.Exists(member => member.CharacterProfileId == girl.CharacterProfileId))
            .OrderByDescending(girl => girl.Evaluation.EvaluationScoreRaw).Take(MostTried)
            .Select(girl => (Girl: girl, Levels: (Of(girl.CharacterMaster!, null)?.LevelOf(girl.CharacterMaster!) ?? 0) - girl.level))
            .Where(choice => choice.Levels > 0).OrderBy(choice => choice.Levels).Select(choice => ((Character, int)?)choice).FirstOrDefault();
    }

    public static Character? OtherCardOf(int profile, ulong id) =>
        Player.Character.Characters.Where(other => other.id != id && other.CharacterProfileId == profile).MaxBy(other => other.Evaluation.EvaluationScoreRaw);

    /// Where she plays, the team has to be stronger for it, too.
    public bool IsPassedBy(Model.Master.Character card, int level) =>
        card.CreateCharacter(level) is var girl && girl.Evaluation.EvaluationScore > Strength && GainBy(girl) is null or > 0;

    /// What the team gains when somebody takes her place. Null when she has none.
    public int? GainBy(Character newcomer) => Player.Team.GetTeamCharacters() is var cells && cells.Exists(cell => cell.id == Girl.id)
        ? Player.Team.StrengthOf(cells.ConvertAll(cell => cell.id == Girl.id ? cell.PlayedBy(newcomer) : cell)) - Player.Team.StrengthWith() : null;

    /// From which level on; 0 if the card never gets there.
    public int LevelOf(Model.Master.Character card)
    {
        int last = card.GetMaxLevel(false);
        return IsPassedBy(card, last) ? Enumerable.Range(1, last).First(level => IsPassedBy(card, level)) : 0;
    }
}
