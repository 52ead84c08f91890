namespace Quorvin.Model;

/// Somebody who plays nowhere, but would make the team stronger.
/// <param name="IsReady">Else only after what the club can do for her now.</param>
public sealed record Prospect(Character Girl, bool IsReady)
{
    /// Of the team's strength. Less isn't worth a word.
    const double LeastGain = 0.01;

    // What the club can do for a girl takes a while to find out.
    const int MostTried = 6;

    /// The best of them, if there is any.
    public static Prospect? Find()
    {
        var cells = Player.Team.GetTeamCharacters();
        var playing = cells.FindAll(cell => cell is { Plays: true, Character: not null });
        var weakest = playing.GroupBy(cell => cell.TargetPosition).ToDictionary(place => place.Key, place => place.MinBy(cell => cell.EvaluationScore)!);
        int least = (int)(Player.Team.StrengthOf(cells) * (1 + LeastGain));
        var tried = Player.Character.Trainable.Where(girl => playing.TrueForAll(cell => cell.CanCoexistWith(girl)))
            .Select(girl => (Girl: girl, Lead: weakest.TryGetValue(girl.GetThumbnailPositionIndex(), out var rival)
                ? girl.GrownTo(girl.GetMaxLevel()).Evaluation.EvaluationScore - rival.EvaluationScore : 0))
            .Where(choice => choice.Lead > 0).OrderByDescending(choice => choice.Lead).Take(MostTried).Select(choice => choice.Girl).ToList();
        return tried.Find(girl => StrengthWith(girl) > least) is { } ready ? new(ready, true)
            : tried.Find(girl => girl.NextGrowth?.After is { } grown && StrengthWith(grown) > least) is { } growing ? new(growing, false) : null;

        int StrengthWith(Character girl)
        {
            var place = weakest[girl.GetThumbnailPositionIndex()];
            return Player.Team.StrengthOf(cells.FindAll(cell => cell.id != girl.id).ConvertAll(cell => cell == place ? cell.PlayedBy(girl) : cell));
        }
    }
}
