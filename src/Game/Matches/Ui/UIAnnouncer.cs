namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;
using Quorvin.Model.Master;
using Position = Quorvin.Model.Position;

/// The stadium announcer comments on the match. Nothing waits for her: what comes while she speaks is dropped, except
/// what became of a play, or her words would be about the one before. News that the player needs outlasts both. The faster
/// the match, the shorter her lines: none is gone before it could be read.
public sealed class UIAnnouncer : Component
{
    const string Between = "\u3000";
    const float ShortestLine = 1.7f, NewsLine = 3, ShortestResult = 1, PitchTime = 0.5f;
    const float FadeTime = 0.2f;

    // Each still holds when the first pitches have been thrown. One suffices for a while, and none comes again in the same match.
    static readonly string[] Introductions =
        ["MatchFieldAtBat", "MatchFieldAtBatPitcher", "MatchFieldAtBatGrip", "MatchFieldAtBatPlate", "MatchFieldAtBatFeet", "MatchFieldAtBatBreath"];

    const string ChanceKey = "OrderChanceExplained";
    const int MatchesToKnowChance = 3;

    const string NotesKey = "ReliefByNotesExplained";
    const int TimesToKnowNotes = 2;

    const int CloseGame = 1, BigResult = 2, BehindHit = 2, Lately = 12, EveryNth = 6, OutsBeforeLast = 2;

    // As the match's units of time: from the first pitches until it is seen what comes of a play, and from there to the next stroke.
    const int AfterFirstPitches = 450, BeforeNextStroke = 450;

    [Layout] readonly Text text = null!;

    // Held back while the match runs too fast for anybody to read it.
    readonly List<string> news = [], ownOrders = [];

    static readonly HeardLines Heard = new("MatchCommentsHeard", remembered: 300);      // about six matches

    /// Nothing is said twice in a match.
    readonly List<MatchLiveComment> said = [];

    /// Of whom each story was told last, and how many batters ago.
    readonly Dictionary<string, (ulong Batter, int At)> stories = [];

    /// What was told of who is at bat. Her next play makes it old.
    string? batterFeat;

    /// Who is at bat, to be said as soon as the last play has been read; and what was said last of that.
    string? atBatNow, introduced;

    string shown = "";

    double silentFrom, newsUntil, resultUntil;

    /// How far the batter stands before her words, and how far the plate has gone while there is nothing to tell, from 0 to 1.
    float hidden, gone;
    ulong greeted;
    int batters;

    /// Who has pitched last, of either side.
    readonly ulong[] pitchers = new ulong[2];

    /// The ball came into play while the news could still be read. It goes as soon as it has been.
    bool isPassing;

    /// The last half that was told.
    Inning? ended;

    bool knowsOwnOrders, knowsNobodyFollows, knowsChance;

    static Data.Game Game => Context.GameData!;

    // Behind a duel the field catches up at once, but her words are there when it is seen again.
    static bool IsTooFast => Sequence.Sequence.SpeedXTimeUnit == 0 && Context.Sequence?.DramaViewEnable != true;
    static bool IsHurried => Sequence.Sequence.IsHurried && Context.Sequence?.DramaViewEnable != true;

    /// What she has said can't have been read yet.
    bool IsSpeaking => World.Time < Math.Max(silentFrom, newsUntil);

    /// What she has to say outlasts the pitch.
    public bool IsTellingNews => World.Time + PitchTime < newsUntil;

    /// Nobody can have read yet what became of the last play.
    public bool HasJustToldResult => World.Time < resultUntil;

    protected override void OnCreated()
    {
        Context.Displays.Announcer = this;
        SetText("");
    }

    /// Orders or a duel hide her. What she said before is old when she is seen again.
    protected override void OnDisabled() => SetText("");

    protected override void OnFrame()
    {
        if (isPassing && !IsSpeaking) SetText("");
        if (atBatNow != null && !IsSpeaking)
        {
            SetText(introduced = atBatNow);
            atBatNow = null;
        }
        float step = World.Delta / FadeTime;
        bool wasSeen = gone < 1;
        gone = Math.Clamp(gone + (shown == "" ? step : -step), 0, 1);
        if (wasSeen && gone == 1) SetText("");
        Get<Group>()!.Alpha = 1 - Math.Max(hidden, gone);
    }

    /// From near by, the batter stands behind her words.
    public void Fade(float share) => hidden = share;

    public void SetText(string comment)
    {
        (shown, isPassing) = (comment, false);
        if (comment != "")
        {
            text.Value = comment;
            // Or the second line would begin with what parts the two. There is no room for a third.
            if (comment.LastIndexOf(Between, StringComparison.Ordinal) is > 0 and var end && text.Measure(Axis.X).Preferred > text.Rect.Width)
                text.Value = $"{comment[..end]}\n{comment[(end + Between.Length)..]}";
        }
        else if (gone == 1) text.Value = Localize.I.Get("MatchAnnouncerDefaultComment");     // else the last words leave with the plate
    }

    public void SayStartComment() =>
        Say(LinesFor(MasterMatchLiveCommentController.ConditionTypeStart, Master.MatchLiveConditionStart.SelectConditionId(promotionFlag: 0)), null);

    public void SayEndComment()
    {
        var result = Game.IsWin ? MasterMatchLiveConditionEndController.Result.Win
            : Game.IsLose ? MasterMatchLiveConditionEndController.Result.Lose : MasterMatchLiveConditionEndController.Result.Draw;
        silentFrom = newsUntil = 0; // the last word is hers
        var last = Game.innings[^1].atBats.LastOrDefault();
        if (Feats.OfPitchers(Game.innings[^1]) is { } feat) SetText(feat);
        else if (last != null && last.EndsMatch()) Say(LinesAbout(last), last);
        else Say(LinesFor(MasterMatchLiveCommentController.ConditionTypeEnd,
            Master.MatchLiveConditionEnd.SelectConditionId((int)result, Game.playerScore - Game.rivalScore)), null);
    }

    /// The sides change, and it is told how the half went, once. The first batter's words follow.
    public void EndHalf(Inning half)
    {
        if (half == ended)
        {
            TellNews();
            return;
        }
        ended = half;
        if (Feats.OfPitchers(half) is { } feat) news.Add(feat);
        silentFrom = 0;
        if (Game.LogicCore.IsGameSet()) return;
        string[] told = [Sequence.HalfResult.Of(half).Words, Game.OrderTally.EchoAfter(half), .. TakeNews()];
        SayNow(string.Join(Between, told.Where(words => words != "")), ShortestLine);
        isPassing = true;       // the other half has begun
    }

    /// The players have called for something themselves, and it has taken energy.
    public void SayOwnOrders(IEnumerable<int> tactics)
    {
        ownOrders.AddRange(tactics.Select(id => Master.Tactic.Get(id)?.title).OfType<string>());
        if (!IsHurried) TellNews();     // or they hide what becomes of the next plays
    }

    /// The same words have come up where they stay longer. What else she was saying goes on.
    public void LeaveOut(string words)
    {
        if (!shown.StartsWith(words, StringComparison.Ordinal)) return;
        SetText(shown[words.Length..].TrimStart(Between.ToCharArray()));
        if (shown == "") silentFrom = newsUntil = 0;
    }

    /// What the stage asks for has become impossible, or only the victory is missing.
    public void SayConditionNews(IUsableAtBat atBat)
    {
        if (Game.resultArg is not { VictoryConditionType: var type, VictoryConditionState.conditionCount: var count }) return;
        int runs = atBat.AfterGameSituation.OffenceScore;
        if (VictoryCondition.Common.NewsOf(type, count, atBat.IsPlayerTurn, runs - atBat.Point(), runs) is not { } key) return;
        news.Add(Localize.I.Format(key, count));
        TellNews();
    }

    /// With how the half went, or that would take its place.
    public void SayAfterHalf(string words) => news.Add(words);

    public void SayNews(string words)
    {
        news.Add(words);
        TellNews();
    }

    /// <returns>Whether there was any, and time to read it.</returns>
    public bool TellNews()
    {
        if (IsTooFast) return false;
        bool isKnown = knowsOwnOrders && news.Count == 0;
        if (TakeNews() is not { Length: > 0 } words) return false;
        SayNow(string.Join(Between, words), isKnown ? ShortestLine : NewsLine);
        return true;
    }

    /// Nothing else is said until it can be read.
    public void SayNow(string words, float seconds = NewsLine)
    {
        newsUntil = World.Time + Math.Max(seconds, ReadingTime.AtAGlance(words));
        SetText(words);
    }

    string[] TakeNews()
    {
        if (ownOrders.Count > 0)
        {
            news.Add(Localize.I.Format(knowsOwnOrders ? "MatchFieldOwnOrdersAgain" : "MatchFieldOwnOrders", string.Join(" / ", ownOrders.Distinct())));
            knowsOwnOrders = true; // and that they take energy
        }
        string[] words = [.. news];
        news.Clear();
        ownOrders.Clear();
        return words;
    }

    /// One who has come without the skipper's call would only seem to throw in another way. Who has pitched already, in a duel or while the
    /// match ran, is no news, but for one of her own whom she may not expect yet.
    void SeePitcher(IUsableAtBat next)
    {
        ulong known = pitchers[next.IsPlayerTurn ? 1 : 0], now = next.Pitcher.memberId;
        if (known != 0 && known != now && !Game.OrderTally.Calls.Any(call => call.Reliever == now))
            news.Add(Localize.I.Format(next.IsPlayerTurn ? "MatchFieldNewRivalPitcher"
                : ExplainsNotes(now) ? "MatchFieldNewPitcherByNotes" : "MatchFieldNewPitcher", next.Pitcher.LastName));
    }

    static bool KnowsNotes => Preferences.GetInt(NotesKey) >= TimesToKnowNotes;

    /// Who has never opened the bench notes would wonder who has sent her. Who batted for a pitcher knows why another one follows.
    static bool ExplainsNotes(ulong pitcher)
    {
        if (KnowsNotes || Game.stopSetting.Pitchers.Foretold == pitcher) return false;
        Preferences.SetInt(NotesKey, Preferences.GetInt(NotesKey) + 1);
        return true;
    }

    /// The ball is in play. What was said of the batter is old, and what becomes of it she says as soon as it is seen.
    public void Watch()
    {
        atBatNow = null;
        if (World.Time >= newsUntil) SetText("");
        else isPassing = true;
    }

    /// She takes the place of whoever was at bat. What was said of that one is old.
    public void Introduce(IUsableAtBat next)
    {
        ForgetFeat();
        if (shown == introduced) SetText(introduced = Introduction(next));
    }

    /// In a hurry only who has a story gets a line, and most others do without, too.
    string Introduction(IUsableAtBat next, bool isToldOf = false) => (isToldOf ? null : StoryOf(next))
        ?? (!IsHurried && batters % EveryNth == 0 && Introductions.ElementAtOrDefault(batters / EveryNth - 1) is { } key
            ? Localize.I.Format(key, next.Batter.LastName) : "");

    /// Nobody else has the same one within an inning or two.
    string? StoryOf(IUsableAtBat next)
    {
        if ((LastOutOf(next) ?? BatterStory.Of(next)) is not { } key) return null;
        ulong batter = next.Batter.memberId;
        if (stories.TryGetValue(key, out var last) && last.Batter != batter && batters - last.At < Lately) return null;
        stories[key] = (batter, batters);
        return Localize.I.Format(key, next.Batter.LastName);
    }

    /// The match may end with her.
    static string? LastOutOf(IUsableAtBat next) =>
        next.Moment() is { IsInLastHalf: true, Outs: OutsBeforeLast, Lead: >= -CloseGame } ? "MatchFieldLastOut" : null;

    /// Somebody comes to bat. After a steal she is still there, and nothing is said again.
    /// <param name="isIntroduced">Her face has been seen, with words about her.</param>
    public void SayAtBatComment(IUsableAtBat next, bool isIntroduced = false)
    {
        if (next.Batter.memberId != greeted) batters++;
        atBatNow = Introduction(next, isIntroduced);
        if (next.Batter.memberId == greeted) return;
        ForgetFeat();
        if (IsTooFast) return;
        greeted = next.Batter.memberId;
        var now = next.AfterGameSituation;
        SeePitcher(next);
        if (!knowsNobodyFollows && !next.IsPlayerTurn && next.Pitcher.LuaModel?.PercentageOfStamina() <= StatusRealTimeDisplay.Spent
            && NeoUi.SubstitutionCandidates.NextPitcher == null)
        {
            knowsNobodyFollows = true;
            news.Add(Localize.I.Format("MatchFieldNobodyFollows", next.Pitcher.LastName));
        }
        batterFeat = Feats.OfBatter(next);
        if (batterFeat != null) news.Add(batterFeat);
        if (TellNews() || IsHurried || StoryOf(next) != null) return;
        var lines = InTime([.. Master.MatchLiveConditionAtbat.SelectConditionIds(next.InningNumber, now.outCount, now.baseSituation.NumOfPerson, now.PointDiff)
            .SelectMany(id => LinesFor(MasterMatchLiveCommentController.ConditionTypeAtbat, id))], next, AfterFirstPitches);
        if (lines.Count == 0 || IsSpeaking) return;
        atBatNow = null;
        Say(lines, next);
    }

    /// The play that ends the match has time for its words at any speed. Why a runner stays is short, and nothing else says it.
    public void SayAtBatResultComment(IUsableAtBat atBat)
    {
        if (atBat.IsPlayerTurn || !IsTooFast || KnowsNotes) pitchers[atBat.IsPlayerTurn ? 1 : 0] = atBat.Pitcher.memberId;
        ForgetFeat();
        atBatNow = null;
        bool isLast = atBat.EndsMatch(), hasTime = isLast || atBat.IsHomeRun() || atBat.HoldsAtThird();
        if (IsTooFast && !isLast) return;
        silentFrom = 0;
        if (isLast || atBat.IsHomeRun()) newsUntil = 0;
        if (atBat.IsEndOffense() && shown == introduced) SetText("");      // nobody is at bat any more
        if (!isLast && Context.Sequence?.Data.OrderBehind(atBat) is { } order) SayOrderResult(atBat, order);
        else if (atBat is { IsPlayerTurn: true, BaseStealRunner: { } runner })
            SayNow(Localize.I.Format(atBat.IsSuccessStealBase() ? "MatchFieldOwnSteal" : "MatchFieldOwnStealOut", runner.LastName), ShortestLine);
        else if (IsHurried && !IsTooFast && !isLast && atBat.IsEndOffense()) EndHalf(Game.innings[^1]);      // or the next batter would be out while it is read
        else Say(hasTime ? LinesAbout(atBat) : NewLinesAbout(atBat), atBat);
        if (!isLast && Feats.OfFirstHit(atBat) is { } feat) SayNow(feat);
        if (!isLast && Game.OrderTally.News is { } news) Context.Displays.OrderVerdict?.Show(news);
        resultUntil = World.Time + ShortestResult;
    }

    /// She only praises or pities an order once its chance is settled, or the end of the half would prove her wrong.
    void SayOrderResult(IUsableAtBat atBat, Tactic order)
    {
        bool hasHelped = atBat.HasHelped(order) == true, isBig = Context.Sequence!.WasBigMoment(atBat);
        bool isAboutOrder = !atBat.HoldsAtThird() && !atBat.HasSurpassed(order) && Game.OrderTally.HasComeTrue(order) == hasHelped
            && (hasHelped || isBig || atBat.IsStealBase() || atBat.HasCostMuch());
        var lines = isAboutOrder ? LinesFor(MasterMatchLiveCommentController.ConditionTypeOrderResult,
            (hasHelped ? 1 : 0) + (isBig ? BigResult : 0)) : LinesAbout(atBat);
        Say(InTime(lines, atBat, BeforeNextStroke, order.title) is { Count: > 0 } brief ? brief : lines, atBat, order.title);
        if (isBig) Context.Displays.TeamMember?.React(hasHelped);
        // Else the batter's out would seem to settle it. Told before the next one.
        if (hasHelped || knowsChance || Preferences.GetInt(ChanceKey) >= MatchesToKnowChance
            || Game.OrderTally.Calls is not [.., { OpenChance: { } chance }]) return;
        knowsChance = true;
        Preferences.SetInt(ChanceKey, Preferences.GetInt(ChanceKey) + 1);
        news.Add(Localize.I.Format("MatchFieldChanceGoesOn", chance));
    }

    /// In a hurry there is none: the plate on the field has said it, and the next batter would be there while it is read.
    List<MatchLiveComment> NewLinesAbout(IUsableAtBat atBat) =>
        IsHurried ? [] : InTime(LinesAbout(atBat), atBat, BeforeNextStroke);

    /// At once, or it would still be read beside the out that ends it.
    void ForgetFeat()
    {
        if (batterFeat != null && text.Value.Contains(batterFeat))
        {
            newsUntil = 0;
            gone = 1;
            Get<Group>()!.Alpha = 0;
            SetText("");
        }
        batterFeat = null;
    }

    static List<MatchLiveComment> LinesAbout(IUsableAtBat atBat)
    {
        int side = atBat.IsPlayerTurn ? 1 : 0;
        if (atBat.HoldsAtThird()) return LinesFor(MasterMatchLiveCommentController.ConditionTypeHeld, side + (atBat.IsHit() ? BehindHit : 0));
        bool hasScored = atBat.IsOffenceScored();
        string? special =
            atBat.EndsMatch() ? MasterMatchLiveCommentController.ConditionTypeWalkOff
            : atBat.IsWalk() && hasScored ? MasterMatchLiveCommentController.ConditionTypeScoringWalk
            : atBat.IsWalk() && atBat.IsIntentionalWalk() ? MasterMatchLiveCommentController.ConditionTypeIntentionalWalk
            : atBat.IsHit() && hasScored && !atBat.IsHomeRun() ? MasterMatchLiveCommentController.ConditionTypeScoringHit
            : atBat.IsSacrificeBunt() && hasScored ? MasterMatchLiveCommentController.ConditionTypeSqueeze
            // Nobody praises the fielders while the others score.
            : atBat.IsOut() && hasScored && !atBat.IsSacrificefly() ? MasterMatchLiveCommentController.ConditionTypeScoringOut : null;
        return special != null ? LinesFor(special, side)
            : LinesFor(MasterMatchLiveCommentController.ConditionTypeAtbatResult,
                Master.MatchLiveConditionAtbatResult.SelectConditionId(side, atBat.Result), [.. WordsOf(atBat)]);
    }

    /// What is true of the ball.
    static IEnumerable<string> WordsOf(IUsableAtBat atBat)
    {
        if (atBat.Ballistic is not { } ball) yield break;
        bool isGrounder = ball.Angle == Ballistic.AngleEnum.Grounder;
        yield return isGrounder ? "ground" : "air";
        if (isGrounder && atBat.DefensePlayer != Position.Index.First) yield return "thrown";
        if (ball.Angle == Ballistic.AngleEnum.Fly) yield return "high";
        if (ball.Area == Ballistic.AreaEnum.Outfield) yield return "far";
        if (!atBat.IsFinePlay()) yield return "easy";
    }

    static List<MatchLiveComment> LinesFor(string conditionType, int conditionId, params string[] ball) =>
        Master.MatchLiveComment.SelectCommentList(conditionType, conditionId, ball);

    void Say(List<MatchLiveComment> lines, IUsableAtBat? atBat, string orderName = "")
    {
        if (IsSpeaking || Choose(lines) is not { } line) return;
        said.Add(line);
        Heard.Add($"{line.id}");
        SayUntilRead(CommentNames.Fill(line.comment, atBat, orderName));
    }

    void SayUntilRead(string words)
    {
        silentFrom = World.Time + Math.Max(ShortestLine, ReadingTime.AtAGlance(words));
        SetText(words);
    }

    /// New ones that can be read before she has to say something else.
    List<MatchLiveComment> InTime(List<MatchLiveComment> lines, IUsableAtBat atBat, int units, string orderName = "") =>
        lines.FindAll(line => !said.Contains(line) && ReadingTime.AtAGlance(CommentNames.Fill(line.comment, atBat, orderName)) <= SecondsFor(units));

    /// After a duel everybody has time.
    static float SecondsFor(int units) => Context.Sequence?.DramaViewEnable == true ? float.MaxValue : new Sequence.Sequence.Interval(units).Threshold;

    MatchLiveComment? Choose(List<MatchLiveComment> lines) => Heard.Freshest([.. lines.Except(said)], line => $"{line.id}").Sample();
}
