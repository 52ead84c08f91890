namespace Quorvin.Model;

/// Somebody who plays nowhere, but would make the team stronger once the club has done for her what it can do now.
/// <param name="Gain">What the team's strength gains with her in it.</param>
public sealed record Prospect(Character Girl, int Gain)
{
    /// Of the team's strength. Less isn't worth a word.
    const double LeastGain = 0.01;

    // What the club can do for a girl takes a while to find out.
    const int MostTried = 6;

    /// The one with whom the team gains most, if there is any. First a better card of somebody who plays already: the player knows her.
    public static Prospect? Find()
    {
        var cells = Player.Team.GetTeamCharacters();
        var weakest = WeakestOf(Playing(cells));
        int now = Player.Team.StrengthOf(cells);
        return Promising(Playing(cells), weakest).Select(girl => new Prospect(girl, girl.NextGrowth is { } growth ? GainWith(growth.After) : 0))
            .Where(prospect => prospect.Gain > now * LeastGain)
            .MaxBy(prospect => (cells.Exists(cell => cell.Plays && cell.Character?.CharacterProfileId == prospect.Girl.CharacterProfileId), prospect.Gain));

        int GainWith(Character girl)
        {
            var place = weakest[girl.GetThumbnailPositionIndex()];
            return Player.Team.StrengthOf(cells.FindAll(cell => cell.id != girl.id).ConvertAll(cell => cell == place ? cell.PlayedBy(girl) : cell)) - now;
        }
    }

    static List<TeamCharacter> Playing(List<TeamCharacter> cells) => cells.FindAll(cell => cell is { Plays: true, Character: not null });

    static Dictionary<Position.Index, TeamCharacter> WeakestOf(List<TeamCharacter> playing) =>
        playing.GroupBy(cell => cell.TargetPosition).ToDictionary(place => place.Key, place => place.MinBy(cell => cell.EvaluationScore)!);

    static List<Character> Promising(List<TeamCharacter> playing, Dictionary<Position.Index, TeamCharacter> weakest) =>
    [
        // Of equal cards only the best: the others take her beyond her limits.
        .. Player.Character.Trainable.GroupBy(girl => girl.CharacterMaster!.groupId).Select(cards => cards.MaxBy(girl => girl.Evaluation.EvaluationScoreRaw)!)
            .Where(girl => playing.TrueForAll(cell => cell.CanCoexistWith(girl)))
            .Select(girl => (Girl: girl, Lead: weakest.TryGetValue(girl.GetThumbnailPositionIndex(), out var rival)
                ? girl.GrownTo(girl.GetMaxLevel()).Evaluation.EvaluationScore - rival.EvaluationScore : 0))
            .Where(choice => choice.Lead > 0).OrderByDescending(choice => choice.Lead).Take(MostTried).Select(choice => choice.Girl),
    ];
}
