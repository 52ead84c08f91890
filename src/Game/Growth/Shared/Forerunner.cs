namespace Quorvin.GUI;

/// A girl whom a card can surpass: another card of the same girl, or the current player in her position.
/// <param name="Strength">The strength to beat.</param>
public sealed record Forerunner(Character Girl, bool IsHerself, int Strength)
{
    public string Name => IsHerself ? Localize.I.Format("ScoutOtherCard", Girl.ProfileMaster?.CardName)
        : Place is { } place ? Localize.I.Format("ScoutPlayerAt", Girl.ProfileMaster?.CardName, Position.GetPositionName(place).ToLowerInvariant())
        : Girl.ProfileMaster?.CardName ?? "";

    /// The position in which the card would replace her, if it isn't the card's main position.
    Position.Index? Place { get; init; }

    /// The new girl plays well in that position, too.
    bool IsSecondPlace { get; init; }

    /// The promise that the card surpasses her at that level. It names any other position, because the card shows only the main one.
    public string WordsAt(int level) => Place is { } place
        ? Localize.I.Format(IsSecondPlace ? "ScoutStrongerElsewhere" : "ScoutStrongerThere", Girl.ProfileMaster?.CardName, level,
            Position.GetPositionName(place).ToLowerInvariant())
        : Localize.I.Format("ScoutStronger", Name, level);

    /// <param name="other">Another card of the same girl, which is compared first. If it isn't a starter, the starter is compared next.</param>
    public static Forerunner? Of(Model.Master.Character card, Character? other)
    {
        var nine = Player.Team.GetTeamCharacters().Where(cell => cell.IsStartingMember).Select(cell => cell.Character).OfType<Character>().ToList();
        var starter = nine.Where(girl => girl.GetThumbnailPositionIndex() == (Position.Index)card.thumbnailPrimaryPosition
            && girl.CharacterProfileId != card.characterProfileId)
            .MaxBy(girl => girl.Evaluation.EvaluationScoreRaw) is { } girl ? Starter(girl, card) : null;
        if (starter?.IsPassedBy(card, card.GetMaxLevel(false)) != true) starter = Elsewhere(card, nine) ?? starter;
        if (other == null) return starter;
        // An untrained card of the same girl is no reason to train a second one.
        var herself = new Forerunner(other, IsHerself: true,
            Math.Max(other.Evaluation.EvaluationScore, other.CharacterMaster?.CreateCharacter(other.GetMaxLevel()).Evaluation.EvaluationScore ?? 0));
        if (nine.Exists(girl => girl.id == other.id) || herself.LevelOf(card) == 0) return herself;
        // Surpassing a card that doesn't play has no benefit.
        return starter?.LevelOf(card) > 0 || !Player.Team.GetCharactersInOrder().Contains(other) ? starter : herself;
    }

    // She is as strong as in her place, which may not be her best.
    static Forerunner Starter(Character girl, Model.Master.Character card)
    {
        var cell = Player.Team.GetTeamCharacters().First(cell => cell.id == girl.id);
        return new(girl, IsHerself: false, cell.EvaluationScore)
        {
            Place = !girl.IsPitcher() && cell.Position != (Position.Index)card.thumbnailPrimaryPosition ? cell.Position : null,
        };
    }

    /// Looks at other positions that she plays well, for the one where the team would gain most.
    static Forerunner? Elsewhere(Model.Master.Character card, List<Character> nine)
    {
        var grown = card.CreateCharacter(card.GetMaxLevel(false));
        return grown.IsPitcher() ? null : Player.Team.GetTeamCharacters()
            .Where(cell => cell.IsStartingMember && cell.IsOpenTo(grown)
                && grown.FielderStatus?.suitability[cell.Position] >= (int)PositionSuitabilityEnum.SingleCircle)
            .Select(cell => nine.Find(girl => girl.id == cell.id)).OfType<Character>().Where(girl => girl.CharacterProfileId != card.characterProfileId)
            .Select(girl => Starter(girl, card) with { IsSecondPlace = true })
            .Where(starter => starter.IsPassedBy(card, grown.level)).MaxBy(starter => starter.GainBy(grown));
    }

    /// Among the best cards, one who only needs more levels to become a starter, and who could practice now.
    /// <returns>The girl who needs the fewest levels.</returns>
    public static (Character Girl, int Levels)? NextToPractice()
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

    /// Replacing a starter must also make the team stronger.
    public bool IsPassedBy(Model.Master.Character card, int level) =>
        card.CreateCharacter(level) is var girl && girl.Evaluation.EvaluationScore > Strength && GainBy(girl) is null or > 0;

    /// The team's gain when a newcomer takes her place. Null when she has none.
    public int? GainBy(Character newcomer) => Player.Team.GetTeamCharacters() is var cells && cells.Exists(cell => cell.id == Girl.id)
        ? Player.Team.StrengthOf(cells.ConvertAll(cell => cell.id == Girl.id ? cell.PlayedBy(newcomer) : cell)) - Player.Team.StrengthWith() : null;

    /// The level from which the card is stronger; 0 if it never is.
    public int LevelOf(Model.Master.Character card)
    {
        int last = card.GetMaxLevel(false);
        return IsPassedBy(card, last) ? Enumerable.Range(1, last).First(level => IsPassedBy(card, level)) : 0;
    }
}
