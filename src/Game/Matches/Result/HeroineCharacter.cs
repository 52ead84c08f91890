using Quorvin.Characters;
using Quorvin.Match;
using Quorvin.Match.Game.Ui;
using Record = Quorvin.Match.Data.RecordCalculator.Record;

namespace Quorvin.Scene.MatchResult;

/// The girl beside the result: the best player, or after a defeat the captain, who is already thinking of the next game.
public sealed class HeroineCharacter : Component
{
    // The girl standing, or in a larger action pose.
    [Layout] readonly LiveFigure figure = null!, inAction = null!;
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly Text caption = null!, nameText = null!, words = null!;
    [Layout] readonly CharacterPerformance figures = null!;

    // The trust of the player's partner. It rises whether she has played or not.
    [Layout] readonly SceneObject partner = null!;
    [Layout] readonly RoundSdFace partnerFace = null!;
    [Layout] readonly Text partnerTrust = null!;

    [Layout] readonly SceneObject experience = null!;
    [Layout] readonly Button orders = null!;
    [Layout] readonly Text experienceCaption = null!, experienceGained = null!, ordersWords = null!;

    string fact = "";
    string? debut;
    TeamCharacter? speaker;

    bool IsOwnDebut => Debut.IsOf(speaker);

    protected override void OnCreated() => orders.OnOneClick(() => OrderCallsDialog.Open(Context.GameData!.OrderTally.Calls));

    /// <param name="learnt">The experience of the line-up; 0 if the match brings none.</param>
    public void Show(MatchResultScene.Argument match, (int Experience, int Risen) learnt = default)
    {
        experience.Active = learnt.Experience > 0;
        (experienceCaption.Key, experienceGained.Value) = learnt.Risen > 0
            ? ("MatchResultRisen", Localize.I.Format("MatchResultRisenCount", learnt.Risen)) : ("MatchResultExperienceGained", $"+{learnt.Experience:N0}");
        ordersWords.Value = Context.GameData?.OrderTally.Words ?? "";
        orders.Object.Active = ordersWords.Value != "";
        partner.Active = match.TrustGained > 0 && FromSecondDay.HasCome;
        if (partner.Active) partnerFace.Load(match.AfterTrustPointDetails!.characterProfileId, 1);
        partnerTrust.Value = $"+{match.TrustGained}";
        if (!match.IsDefeat && Context.GameData?.Record is { } record && record.GetHeroineList() is [var best, ..])
            ShowHeroine(best, match.IsVictory, record.IsNoHitter(best));
        else ShowCaptain(match.Mode.PlayersTeam, match.IsVictory);
        // After a draw, another girl's debut would seem more important than her own results.
        debut = match.Mode.IsForClub && (IsOwnDebut || !match.IsDraw) && Context.GameData is { } game ? Debut.Of(game, IsOwnDebut) : null;
        Say(WordsAbout(match));
        words.Object.Parent!.Active = words.Value != "";
    }

    /// Her own debut is mentioned first. Another girl's comes last, because everything after it would seem to be about that girl.
    void Say(string? about) => words.Value = string.Join('\n', (IsOwnDebut ? new[] { debut, about } : [about, debut]).OfType<string>());

    /// After the reason for a defeat comes the advice.
    public void Advise(string? words)
    {
        if (fact != "") Say(words == null ? fact : $"{fact}\n{words}");
    }

    string? WordsAbout(MatchResultScene.Argument match)
    {
        fact = "";
        if (!match.Mode.IsForClub || Context.GameData is not { } game) return null;
        int recommended = match.Mode.RecommendedStrength(match);
        if (match.LeavesStageOpen) return Localize.I.Get(match.IsVictoryPerMatch ? "MatchResultOneMoreWin" : "MatchResultGoalMissed");
        if (match.IsVictory) return PrideOf(game, recommended);
        return fact = InFront(match.IsDefeat ? Feats.OfVictors() ?? Loss.Of(game, recommended).Fact : CloseCall.Of(game));
    }

    static string? PrideOf(Match.Data.Game game, int recommended)
    {
        if (game.Record.GetHeroineList() is not [var best, ..]) return Praise.Of(game, recommended);
        string? praise = Praise.Of(game, recommended, best), finisher = Deed.OfFinisher(game, best), deed = Deed.Of(game, best);
        // Her own results are shown below, and would seem to belong to a hit by somebody else that is mentioned here. A pitcher's
        // results can't be confused like that.
        if (finisher != null && best.ShinesOnMound) praise ??= deed;
        string[] lines = [.. new[] { finisher ?? deed, praise }.OfType<string>()];
        return lines switch { [] => null, [var only] when only == praise => only,
            [var first, .. var others] => string.Join('\n', [InFront(first), .. others]) };
    }

    static string InFront(string words) => $"<color=accent.700>{words}</color>";

    void ShowHeroine(Record record, bool isVictory, bool noHitter)
    {
        Show(record.TeamCharacter, record.Outs > 0 ? "glove" : "bat", "normal", noHitter ? "MatchResultNoHitter" : "MatchResultBestPerformer");
        if (isVictory && record.TeamCharacter?.Character is { } girl) Stand(Triumph.Of(figure.Shot, girl, record));
        figures.SetData(record);
    }

    void ShowCaptain(Team? team, bool isVictory)
    {
        var (pose, expression) = isVictory ? (null, "laugh") : ("folded", "serious");
        Show(team?.Characters.Find(member => member.id == team.CaptainId), pose, expression, "MatchResultCaptain");
        figures.Object.Active = false;
        // Some serious faces seem to smile above this text.
        if (!isVictory) figure.Shot = figure.Shot with { Mouth = "sad" };
    }

    /// <param name="pose">Null for the way she celebrates.</param>
    void Show(TeamCharacter? member, string? pose, string expression, string captionKey)
    {
        speaker = member;
        Object.Active = member?.Character != null;
        if (member?.Character is not { } card) return;
        // This crop raises small girls above the plate.
        Stand(new(PersonIds.Of(card.CharacterProfileId)) { Crop = "card-standing", Pose = pose ?? Feelings.StandingJoyOf(card),
            Expression = expression, Outfit = "match" });
        position.Position = Context.GameData?.Record.PlaceOf(member) ?? member.Position;
        position.Object.Active = position.Position != Position.Index.Bench;
        caption.Value = Localize.I.Get(captionKey);
        nameText.Value = card.ProfileMaster?.FullName ?? "";
    }

    void Stand(Shot shot)
    {
        bool acts = shot.View == View.CloseUp;
        (figure.Object.Active, inAction.Object.Active) = (!acts, acts);
        (acts ? inAction : figure).Shot = shot;
    }
}
