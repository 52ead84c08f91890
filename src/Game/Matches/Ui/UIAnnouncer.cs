namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;
using Quorvin.Model.Master;

/// The stadium announcer, who decides when the lines of <see cref="Commentary"/> are shown.
/// - The match doesn't wait for her: lines that come while another is shown are dropped, except for the result of a play.
/// - News that the player needs stays longer than both.
/// - In a faster match her lines are shorter, so that they can always be read.
public sealed class UIAnnouncer : Component
{
    const string Between = "\u3000";
    const float ShortestLine = 1.7f, NewsLine = 3, ShortestResult = 1, PitchTime = 0.5f;
    const float FadeTime = 0.2f;

    // In the match's units of time: from the first pitches to the result of the play, and from there to the next hit.
    const int AfterFirstPitches = 450, BeforeNextStroke = 450;

    [Layout] readonly Text text = null!;

    // Kept until the match is slow enough to read them.
    readonly List<string> news = [], ownOrders = [];

    readonly Commentary commentary = new();

    /// The text about the current batter's achievements. Her next play makes it outdated.
    string? batterFeat;

    /// The line about the current batter, which follows when the last play has been read; and the last such line that was shown.
    string? atBatNow, introduced;

    string shown = "";

    double silentFrom, newsUntil, resultUntil;

    /// From 0 to 1: how far the text is hidden behind the batter, and how far the plate has disappeared because there is nothing
    /// to tell.
    float hidden, gone;
    ulong greeted;

    /// The ball came into play while the news was still being read. The news disappears as soon as there was enough time.
    bool isPassing;

    /// The last half that was summed up.
    Inning? ended;

    bool knowsOwnOrders;

    static Data.Game Game => Context.GameData!;

    // Behind a duel the field changes at once, but the text is ready when it becomes visible again.
    static bool IsTooFast => Sequence.Sequence.SpeedXTimeUnit == 0 && Context.Sequence?.DramaViewEnable != true;
    static bool IsHurried => Sequence.Sequence.IsHurried && Context.Sequence?.DramaViewEnable != true;

    /// There wasn't enough time yet to read the last line.
    bool IsSpeaking => World.Time < Math.Max(silentFrom, newsUntil);

    /// The news stays longer than the pitch takes.
    public bool IsTellingNews => World.Time + PitchTime < newsUntil;

    /// There wasn't enough time yet to read the result of the last play.
    public bool HasJustToldResult => World.Time < resultUntil;

    protected override void OnCreated()
    {
        Context.Displays.Announcer = this;
        SetText("");
    }

    /// Hidden by orders or a duel. The text is outdated when they close.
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

    /// In close views, the batter is behind the text.
    public void Fade(float share) => hidden = share;

    public void SetText(string comment)
    {
        (shown, isPassing) = (comment, false);
        if (comment != "")
        {
            text.Value = comment;
            // Breaks the line before the separator, so that the second line doesn't begin with it. There is no room for a third
            // line.
            if (comment.LastIndexOf(Between, StringComparison.Ordinal) is > 0 and var end && text.Measure(Axis.X).Preferred > text.Rect.Width)
                text.Value = $"{comment[..end]}\n{comment[(end + Between.Length)..]}";
        }
        else if (gone == 1) text.Value = Localize.I.Get("MatchAnnouncerDefaultComment");     // otherwise the last text disappears together with the plate
    }

    public void SayStartComment() => Say(Commentary.OfStart(), null);

    public void SayEndComment()
    {
        silentFrom = newsUntil = 0; // her last line always gets its time
        var last = Game.innings[^1].atBats.LastOrDefault();
        if (Feats.OfPitchers(Game.innings[^1]) is { } feat) SetText(feat);
        else if (last != null && last.EndsMatch()) Say(Commentary.After(last), last);
        else Say(Commentary.OfEnd(), null);
    }

    /// Sums up the half once, when the sides change. The line about the first batter follows.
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

    /// The team has chosen orders itself, which cost energy.
    public void SayOwnOrders(IEnumerable<int> tactics)
    {
        ownOrders.AddRange(tactics.Select(id => Master.Tactic.Get(id)?.title).OfType<string>());
        if (!IsHurried) TellNews();     // otherwise they would cover the results of the next plays
    }

    /// Removes text that is now shown elsewhere for a longer time. Her other lines go on.
    public void LeaveOut(string words)
    {
        if (!shown.StartsWith(words, StringComparison.Ordinal)) return;
        SetText(shown[words.Length..].TrimStart(Between.ToCharArray()));
        if (shown == "") silentFrom = newsUntil = 0;
    }

    /// The stage's condition has become impossible, or only the win is missing.
    public void SayConditionNews(IUsableAtBat atBat)
    {
        if (Game.resultArg is not { VictoryConditionType: var type, VictoryConditionState.conditionCount: var count }) return;
        int runs = atBat.AfterGameSituation.OffenceScore;
        if (VictoryCondition.Common.NewsOf(type, count, atBat.IsPlayerTurn, runs - atBat.Point(), runs) is { } key)
            SayNews(Localize.I.Format(key, count));
    }

    /// Told together with the summary of the half, which would otherwise replace it.
    public void SayAfterHalf(string words) => news.Add(words);

    public void SayNews(string words)
    {
        news.Add(words);
        TellNews();
    }

    /// <returns>Whether there was any news, and time to read it.</returns>
    public bool TellNews()
    {
        if (IsTooFast) return false;
        bool isKnown = knowsOwnOrders && news.Count == 0;
        if (TakeNews() is not { Length: > 0 } words) return false;
        SayNow(string.Join(Between, words), isKnown ? ShortestLine : NewsLine);
        return true;
    }

    /// Other lines have to wait until this one could be read.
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
            knowsOwnOrders = true; // the player also knows now that they cost energy
        }
        string[] words = [.. news];
        news.Clear();
        ownOrders.Clear();
        return words;
    }

    /// Called when the ball is in play. The text about the batter is outdated, and the result follows as soon as it is visible.
    public void Watch()
    {
        atBatNow = null;
        if (World.Time >= newsUntil) SetText("");
        else isPassing = true;
    }

    /// Introduces the next batter. The text about the last one is outdated.
    public void Introduce(IUsableAtBat next)
    {
        ForgetFeat();
        if (shown == introduced) SetText(introduced = Introduction(next));
    }

    /// In fast play, only batters with a story get a line.
    string Introduction(IUsableAtBat next, bool isToldOf = false) =>
        (isToldOf ? null : commentary.StoryOf(next)) ?? (IsHurried ? "" : commentary.Introduce(next));

    /// Called for a new batter. After a steal, it isn't repeated for the same one.
    /// <param name="isIntroduced">Her face was already shown, with a text about her.</param>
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

    /// The last play of the match gets its line at any speed. The reason why a runner stays is short and shown nowhere else.
    public void SayAtBatResultComment(IUsableAtBat atBat)
    {
        commentary.SeePitcher(atBat, isSeen: !IsTooFast);
        ForgetFeat();
        atBatNow = null;
        bool isLast = atBat.EndsMatch(), hasTime = isLast || atBat.IsHomeRun() || atBat.HoldsAtThird();
        if (IsTooFast && !isLast) return;
        silentFrom = 0;
        if (isLast || atBat.IsHomeRun()) newsUntil = 0;
        if (atBat.IsEndOffense() && shown == introduced) SetText("");      // there is no batter any more
        if (!isLast && Context.Sequence?.Data.OrderBehind(atBat) is { } order) SayOrderResult(atBat, order);
        else if (atBat is { IsPlayerTurn: true, BaseStealRunner: { } runner })
            SayNow(Localize.I.Format(atBat.IsSuccessStealBase() ? "MatchFieldOwnSteal" : "MatchFieldOwnStealOut", runner.LastName), ShortestLine);
        // At once, because the next batter may be out before it could be read.
        else if (IsHurried && !IsTooFast && !isLast && atBat.IsEndOffense()) EndHalf(Game.innings[^1]);
        else if (hasTime) Say(Commentary.After(atBat), atBat);
        // In fast play, the plate on the field has already shown the result, and there is no time for more before the next
        // batter.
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
        else if (!hasHelped && Commentary.Comfort() is { } comfort) SayNow(comfort, ShortestLine);
        else Say(InTime(lines, atBat, BeforeNextStroke, order.title) is { Count: > 0 } brief ? brief : lines, atBat, order.title);
        if (isBig) Context.Displays.TeamMember?.React(hasHelped);
        if (!hasHelped && commentary.ExplainChance() is { } words) news.Add(words);       // told before the next batter comes
    }

    /// Removed at once, because it would still be visible at the out that makes it wrong.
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

    /// New lines that can be read before the next one is due. After a duel there is always enough time.
    List<MatchLiveComment> InTime(List<MatchLiveComment> lines, IUsableAtBat atBat, int units, string orderName = "") =>
        commentary.Within(Context.Sequence?.DramaViewEnable == true ? float.MaxValue : new Sequence.Sequence.Interval(units).Threshold,
            lines, atBat, orderName);
}
