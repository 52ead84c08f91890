namespace Quorvin.GUI;

/// Somebody whom a card can outgrow: the girl's own other card, or else whoever plays at her position.
/// <param name="Strength">What she has to pass.</param>
public sealed record Forerunner(Character Girl, bool IsHerself, int Strength)
{
    public string Name => IsHerself ? Localize.I.Format("ScoutOtherCard", Girl.ProfileMaster?.CardName) : Girl.ProfileMaster?.CardName ?? "";

    /// <param name="other">Her own other card is the first to compare with.</param>
    public static Forerunner? Of(Model.Master.Character card, Character? other)
    {
        var girl = other ?? Player.Team.GetTeamCharacters().Where(cell => cell.IsStartingMember).Select(cell => cell.Character).OfType<Character>()
            .Where(girl => girl.GetThumbnailPositionIndex() == (Position.Index)card.thumbnailPrimaryPosition && girl.CharacterProfileId != card.characterProfileId)
            .MaxBy(girl => girl.Evaluation.EvaluationScoreRaw);
        // Nobody need train a second card only because the first one isn't trained yet.
        return girl == null ? null : new(girl, other != null,
            Math.Max(girl.Evaluation.EvaluationScore, other?.CharacterMaster?.CreateCharacter(other.GetMaxLevel()).Evaluation.EvaluationScore ?? 0));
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
