using Quorvin.Characters;
using Quorvin.Match;
using Record = Quorvin.Match.Data.RecordCalculator.Record;

namespace Quorvin.Scene.MatchResult;

/// Stands beside the result until it is left: the best performer, or after a defeat the captain, who is already thinking of the next game.
public sealed class HeroineCharacter : Component
{
    // Who stands there, or does something larger than that.
    [Layout] readonly LiveFigure figure = null!, inAction = null!;
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly Text caption = null!, nameText = null!, words = null!;
    [Layout] readonly CharacterPerformance figures = null!;

    // The player's partner trusts him more, whether she has played or not.
    [Layout] readonly SceneObject partner = null!;
    [Layout] readonly RoundSdFace partnerFace = null!;
    [Layout] readonly Text partnerTrust = null!;

    [Layout] readonly SceneObject experience = null!;
    [Layout] readonly Button orders = null!;
    [Layout] readonly Text experienceCaption = null!, experienceGained = null!, ordersWords = null!;

    string fact = "";
    string? debut;
    TeamCharacter? speaker;

    bool IsOwnDebut => Debutante.Now is { } girl && girl.id == speaker?.id;

    protected override void OnCreated() => orders.OnOneClick(() => OrderCallsDialog.Open(Context.GameData!.OrderTally.Calls));

    /// <param name="learnt">What the line-up has learnt; nothing if the match brings no experience.</param>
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
        // After a draw that of another would seem to be worth more than her own day.
        debut = match.Mode.IsForClub && (IsOwnDebut || !match.IsDraw) && Context.GameData is { } game ? Debut.Of(game, IsOwnDebut) : null;
        Say(WordsAbout(match));
        words.Object.Parent!.Active = words.Value != "";
    }

    /// Her own first start comes first. That of another is the last she tells, or all that follows would seem to be about her.
    void Say(string? about) => words.Value = string.Join('\n', (IsOwnDebut ? new[] { debut, about } : [about, debut]).OfType<string>());

    /// After what was lost comes what helps.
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
        return fact = InFront(match.IsDefeat ? Loss.Of(game, recommended).Fact : CloseCall.Of(game));
    }

    static string? PrideOf(Match.Data.Game game, int recommended)
    {
        if (game.Record.GetHeroineList() is not [var best, ..]) return Praise.Of(game, recommended);
        string? praise = Praise.Of(game, recommended, best), finisher = Deed.OfFinisher(game, best), deed = Deed.Of(game, best);
        // Her own figures stand below: beside somebody else's hit they would seem to be about that. What a pitcher has done isn't taken for one.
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
        // Over that word some serious faces would seem to smile.
        if (!isVictory) figure.Shot = figure.Shot with { Mouth = "sad" };
    }

    /// <param name="pose">None for how she is glad.</param>
    void Show(TeamCharacter? member, string? pose, string expression, string captionKey)
    {
        speaker = member;
        Object.Active = member?.Character != null;
        if (member?.Character is not { } card) return;
        // That crop lifts whoever is small above the plate.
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
