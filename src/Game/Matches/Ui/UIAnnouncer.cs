namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;
using Quorvin.Model.Master;

/// The stadium announcer: when <see cref="Commentary"/> is heard. Nothing waits for her: what comes while she speaks is dropped, except
/// what became of a play, or her words would be about the one before. News that the player needs outlasts both. The faster
/// the match, the shorter her lines: none is gone before it could be read.
public sealed class UIAnnouncer : Component
{
    const string Between = "\u3000";
    const float ShortestLine = 1.7f, NewsLine = 3, ShortestResult = 1, PitchTime = 0.5f;
    const float FadeTime = 0.2f;

    // As the match's units of time: from the first pitches until it is seen what comes of a play, and from there to the next stroke.
    const int AfterFirstPitches = 450, BeforeNextStroke = 450;

    [Layout] readonly Text text = null!;

    // Held back while the match runs too fast for anybody to read it.
    readonly List<string> news = [], ownOrders = [];

    readonly Commentary commentary = new();

    /// What was told of who is at bat. Her next play makes it old.
    string? batterFeat;

    /// Who is at bat, to be said as soon as the last play has been read; and what was said last of that.
    string? atBatNow, introduced;

    string shown = "";

    double silentFrom, newsUntil, resultUntil;

    /// How far the batter stands before her words, and how far the plate has gone while there is nothing to tell, from 0 to 1.
    float hidden, gone;
    ulong greeted;

    /// The ball came into play while the news could still be read. It goes as soon as it has been.
    bool isPassing;

    /// The last half that was told.
    Inning? ended;

    bool knowsOwnOrders;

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

    public void SayStartComment() => Say(Commentary.OfStart(), null);

    public void SayEndComment()
    {
        silentFrom = newsUntil = 0; // the last word is hers
        var last = Game.innings[^1].atBats.LastOrDefault();
        if (Feats.OfPitchers(Game.innings[^1]) is { } feat) SetText(feat);
        else if (last != null && last.EndsMatch()) Say(Commentary.After(last), last);
        else Say(Commentary.OfEnd(), null);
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
        if (VictoryCondition.Common.NewsOf(type, count, atBat.IsPlayerTurn, runs - atBat.Point(), runs) is { } key)
            SayNews(Localize.I.Format(key, count));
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

    /// In a hurry only who has a story gets a line.
    string Introduction(IUsableAtBat next, bool isToldOf = false) =>
        (isToldOf ? null : commentary.StoryOf(next)) ?? (IsHurried ? "" : commentary.Introduce(next));

    /// Somebody comes to bat. After a steal she is still there, and nothing is said again.
    /// <param name="isIntroduced">Her face has been seen, with words about her.</param>
    public void SayAtBatComment(IUsableAtBat next, bool isIntroduced = false)
    {
        bool isStillThere = next.Batter.memberId == greeted;
        if (!isStillThere) commentary.Batters++;
        atBatNow = Introduction(next, isIntroduced);
        if (isStillThere) return;
        ForgetFeat();
        if (IsTooFast) return;
        greeted = next.Batter.memberId;
        batterFeat = Feats.OfBatter(next);
        news.AddRange(new[] { commentary.NewsOfPitcher(next), commentary.NewsOfEmptyBench(next), batterFeat }.OfType<string>());
        if (TellNews() || IsHurried || commentary.StoryOf(next) != null) return;
        var lines = InTime(Commentary.Before(next), next, AfterFirstPitches);
        if (lines.Count == 0 || IsSpeaking) return;
        atBatNow = null;
        Say(lines, next);
    }

    /// The play that ends the match has time for its words at any speed. Why a runner stays is short, and nothing else says it.
    public void SayAtBatResultComment(IUsableAtBat atBat)
    {
        commentary.SeePitcher(atBat, isSeen: !IsTooFast);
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
        else if (hasTime) Say(Commentary.After(atBat), atBat);
        // In a hurry the plate on the field has said it, and the next batter would be there while it is read.
        else if (!IsHurried) Say(InTime(Commentary.After(atBat), atBat, BeforeNextStroke), atBat);
        if (!isLast && Feats.OfFirstHit(atBat) is { } feat) SayNow(feat);
        if (!isLast && Game.OrderTally.News is { } news) Context.Displays.OrderVerdict?.Show(news);
        resultUntil = World.Time + ShortestResult;
    }

    void SayOrderResult(IUsableAtBat atBat, Tactic order)
    {
        bool hasHelped = atBat.HasHelped(order) == true, isBig = Context.Sequence!.WasBigMoment(atBat);
        var lines = Commentary.AfterOrder(atBat, order, hasHelped, isBig);
        if (!hasHelped && atBat.IsRunAgainst() && atBat.IsTurn())
            SayNow(Localize.I.Format(atBat.AfterGameSituation.IsDrawing ? "MatchFieldInVainTied" : "MatchFieldInVainBehind", order.title), ShortestLine);
        else Say(InTime(lines, atBat, BeforeNextStroke, order.title) is { Count: > 0 } brief ? brief : lines, atBat, order.title);
        if (isBig) Context.Displays.TeamMember?.React(hasHelped);
        if (!hasHelped && commentary.ExplainChance() is { } words) news.Add(words);       // told before the next one
    }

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

    void Say(List<MatchLiveComment> lines, IUsableAtBat? atBat, string orderName = "")
    {
        if (IsSpeaking || commentary.Choose(lines, atBat, orderName) is not { } words) return;
        silentFrom = World.Time + Math.Max(ShortestLine, ReadingTime.AtAGlance(words));
        SetText(words);
    }

    /// New ones that can be read before she has to say something else. After a duel everybody has time.
    List<MatchLiveComment> InTime(List<MatchLiveComment> lines, IUsableAtBat atBat, int units, string orderName = "") =>
        commentary.Within(Context.Sequence?.DramaViewEnable == true ? float.MaxValue : new Sequence.Sequence.Interval(units).Threshold,
            lines, atBat, orderName);
}
