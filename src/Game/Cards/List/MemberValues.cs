namespace Quorvin.GUI;

/// A member's positions and her main values.
public sealed class MemberValues : Component
{
    const int SlowestBall = 100, WorthOfSpeed = 200;    // km/h; how many points each further km/h is worth

    [Layout] readonly Text evaluationText = null!;

    /// Her rating when fully raised. Without it, a good new girl would look weak beside a trained one.
    [Layout] readonly Text? laterText;
    [Layout] readonly SceneObject positions = null!, position = null!;
    [Layout] readonly RankMark? evaluationRank;
    [Layout] readonly StatusLine first = null!, second = null!, third = null!, fourth = null!;

    /// Converts the speed of a pitch to the scale of the other values.
    public static int WorthOfBall(int speed) => (speed - SlowestBall) * WorthOfSpeed;

    /// The lowest speed that is worth at least this many points.
    public static int SpeedWorth(int worth) => SlowestBall + (worth + WorthOfSpeed - 1) / WorthOfSpeed;

    /// Shows no member.
    public void Clear()
    {
        evaluationText.Value = "ー";
        laterText?.Object.Active = false;
        positions.DestroyChildren();
        first.ShowNothing("Meet");
        second.ShowNothing("Power");
        third.ShowNothing("Agility");
        fourth.ShowNothing("Defence");
    }

    public void Show(ICharacter character)
    {
        evaluationText.Value = character.Evaluation is { } evaluation ? $"{evaluation.EvaluationScore:N0}" : "ー";
        evaluationRank?.Object.Active = character.Evaluation != null;
        evaluationRank?.Rank = $"{character.Evaluation?.EvaluationRank ?? default}";
        ShowLater(character as Character);
        positions.DestroyChildren();
        Position.Index[] places = [.. PositionsOf(character)];
        foreach (var place in places) position.Copy<PlayedPosition>(positions).Show(place, positions.Rect.Width / places.Length);
        ShowLines(character, character.IsPitcher());
    }

    void ShowLater(Character? girl)
    {
        if (laterText == null) return;
        laterText.Object.Active = FromSecondDay.HasCome && girl?.IsMaxLevel() == false;
        if (laterText.Object.Active) laterText.Value = girl!.OverallLater;
    }

    static IEnumerable<Position.Index> PositionsOf(ICharacter character) => character.PitcherStatus is { } pitcher && character.IsPitcher()
        ? new[] { Position.Index.Starting, Position.Index.Receiver,
            Position.Index.Closer }.Where(job => pitcher.suitability.GetSuitabilityByPositionIndex(job) > 0)
        : character.FielderStatus?.suitability.PositionWithSuitability() ?? [];

    /// <param name="pitching">Shows her pitching instead of her batting.</param>
    public void ShowLines(ICharacter character, bool pitching)
    {
        if (pitching && character.PitcherStatus is { } pitcher)
        {
            first.Show("BallSpeed", Localize.I.Format("BallSpeedFormat", pitcher.ballSpeed), WorthOfBall(pitcher.ballSpeed));
            second.Show("Accuracy", pitcher.accuracy);
            third.Show("Stamina", pitcher.stamina);
        }
        else if (character.FielderStatus is { } fielder)
        {
            first.Show("Meet", fielder.meet);
            second.Show("Power", fielder.power);
            third.Show("Agility", fielder.agility);
        }
        fourth.Show("Defence", character.FielderStatus?.defence ?? 0);
    }
}
