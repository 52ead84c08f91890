namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;
using Quorvin.Model.Master;

/// The stadium announcer comments on the match. Nothing waits for her: what comes while she speaks is dropped, except
/// what became of a play, or her words would be about the one before. News that the player needs outlasts both.
public sealed class UIAnnouncer : Component
{
    const string ReplaceKeyPlayerSchoolName = "@player_school_name", ReplaceKeyRivalSchoolName = "@rival_school_name",
        ReplaceKeyOffenseSchoolName = "@offense_school_name", ReplaceKeyDefenseSchoolName = "@defense_school_name",
        ReplaceKeyBatterLastName = "@batter_last_name", ReplaceKeyPitcherLastName = "@pitcher_last_name", ReplaceKeyOrderName = "@order_name";
    const float ShortestLine = 2, NewsLine = 3;
    const int Remembered = 16, Tries = 10, CloseGame = 2, BigResult = 2;

    static readonly string[] KeyList =
    [
        ReplaceKeyPlayerSchoolName, ReplaceKeyRivalSchoolName, ReplaceKeyOffenseSchoolName, ReplaceKeyDefenseSchoolName,
        ReplaceKeyBatterLastName, ReplaceKeyPitcherLastName,
    ];

    [Layout] readonly Text text = null!;

    // Held back while the match runs too fast for anybody to read it.
    readonly List<string> news = [], ownOrders = [];

    readonly Queue<string> said = [];

    double silentFrom, newsUntil;
    bool knowsOwnOrders, knowsEnd;

    static Data.Game Game => Context.GameData!;
    // Behind a duel the field catches up at once, but her words are there when it is seen again.
    static bool IsTooFast => Sequence.Sequence.SpeedXTimeUnit == 0 && Context.Sequence?.DramaViewEnable != true;

    protected override void OnCreated()
    {
        Context.GameSequence.Announcer = this;
        SetText("");
    }

    public void SetText(string comment) => text.Value = comment != "" ? comment : Localize.I.Get("MatchAnnouncerDefaultComment");

    public void SayStartComment() =>
        Say(MasterMatchLiveCommentController.ConditionTypeStart, Master.MatchLiveConditionStart.SelectConditionId(promotionFlag: 0), null);

    public void SayEndComment()
    {
        var result = Game.IsWin ? MasterMatchLiveConditionEndController.Result.Win
            : Game.IsLose ? MasterMatchLiveConditionEndController.Result.Lose : MasterMatchLiveConditionEndController.Result.Draw;
        silentFrom = newsUntil = 0; // the last word is hers
        if (Feats.OfPitchers(Game.innings[^1]) is { } feat) SetText(feat);
        else Say(MasterMatchLiveCommentController.ConditionTypeEnd,
            Master.MatchLiveConditionEnd.SelectConditionId((int)result, Game.playerScore - Game.rivalScore), null);
    }

    /// The sides change, and nothing more is said of the half before. At the fastest nobody could read more than what it has brought.
    public void EndHalf(int inningIndex, bool isTop, int runs)
    {
        silentFrom = 0;
        if (Game.innings.LastOrDefault() is { } half && Feats.OfPitchers(half) is { } feat) news.Add(feat);
        if (IsTooFast) SetText(string.Join('\u3000', [Sequence.QuietHalves.Result(inningIndex, isTop, runs), .. TakeNews()]));
        else if (!TellNews() && World.Time >= newsUntil) SetText("");
    }

    /// The players have called for something themselves, and it has taken energy.
    public void SayOwnOrders(IEnumerable<int> tactics)
    {
        ownOrders.AddRange(tactics.Select(id => Master.Tactic.Get(id)?.title).OfType<string>());
        TellNews();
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

    public void SayWayToEnd()
    {
        news.Add(Localize.I.Get("MatchFieldWayToEnd"));
        TellNews();
    }

    /// <returns>Whether there was any, and time to read it.</returns>
    public bool TellNews()
    {
        if (IsTooFast || TakeNews() is not { Length: > 0 } words) return false;
        SayNow(string.Join('\u3000', words));
        return true;
    }

    /// Nothing else is said until it can be read.
    public void SayNow(string words)
    {
        newsUntil = World.Time + NewsLine;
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

    public void SayAtBatComment(IUsableAtBat atBat)
    {
        if (IsTooFast || atBat.BeforeGameSituation is not { } before) return;
        if (Feats.OfBatter(atBat) is { } feat) news.Add(feat);
        if (!knowsEnd && atBat.InningNumber == MatchCommon.InningMax && Math.Abs(before.PointDiff) <= CloseGame)
        {
            knowsEnd = true;
            news.Add(Localize.I.Get("MatchFieldNoExtraInnings"));
        }
        if (!TellNews()) Say(MasterMatchLiveCommentController.ConditionTypeAtbat,
            Master.MatchLiveConditionAtbat.SelectConditionId(atBat.InningNumber, before.outCount, before.baseSituation.NumOfPerson, before.PointDiff), atBat);
    }

    /// The play that ends the match has time for its words at any speed.
    public void SayAtBatResultComment(IUsableAtBat atBat)
    {
        if (IsTooFast && !atBat.IsWalkOff() && !atBat.IsWalkOffOpponent()) return;
        silentFrom = 0;
        if (Context.Sequence is { } sequence && sequence.Data.GivenOrders.FindLast(order => atBat.HasHelped(order) != null) is { } order)
        {
            bool hasHelped = atBat.HasHelped(order) == true, isBig = sequence.WasBigMoment(atBat);
            Say(MasterMatchLiveCommentController.ConditionTypeOrderResult, (hasHelped ? 1 : 0) + (isBig ? BigResult : 0), atBat, order.title);
            if (isBig) Context.GameSequence.TeamMember?.React(hasHelped);
        }
        // Nobody praises the fielders while the others score.
        else if (atBat.IsOut() && atBat.IsOffenceScored() && !atBat.IsSacrificefly() && !atBat.IsSacrificeBunt())
            Say(MasterMatchLiveCommentController.ConditionTypeScoringOut, atBat.IsPlayerTurn ? 1 : 0, atBat);
        else if (atBat.IsWalk() && atBat.IsOffenceScored()) Say(MasterMatchLiveCommentController.ConditionTypeScoringWalk, atBat.IsPlayerTurn ? 1 : 0, atBat);
        else Say(MasterMatchLiveCommentController.ConditionTypeAtbatResult,
            Master.MatchLiveConditionAtbatResult.SelectConditionId(atBat.IsPlayerTurn ? 1 : 0, atBat.Result), atBat);
    }

    void Say(string conditionType, int conditionId, IUsableAtBat? atBat, string orderName = "")
    {
        if (World.Time < Math.Max(silentFrom, newsUntil)) return;
        silentFrom = World.Time + ShortestLine;
        SetText(ReplaceComment(NotSaidLately(conditionType, conditionId), atBat).Replace(ReplaceKeyOrderName, orderName));
    }

    /// Most at-bats end in one of three ways, so her lines would soon come back.
    string NotSaidLately(string conditionType, int conditionId)
    {
        string line;
        int tries = 0;
        do line = Master.MatchLiveComment.SelectCommentRandom(conditionType, conditionId);
        while (said.Contains(line) && ++tries < Tries);
        said.Enqueue(line);
        if (said.Count > Remembered) said.Dequeue();
        return line;
    }

    /// Names that belong to an at-bat are empty without one.
    public static string ReplaceComment(string comment, IUsableAtBat? atBat)
    {
        var (offense, defense) = atBat == null ? (null, null) : atBat.IsPlayerTurn ? (Game.playerTeam, Game.rivalTeam) : (Game.rivalTeam, Game.playerTeam);
        string[] values =
        [
            CheckWord(Game.playerTeam.SchoolName), CheckWord(Game.rivalTeam.SchoolName),
            CheckWord(offense?.SchoolName ?? ""), CheckWord(defense?.SchoolName ?? ""),
            atBat?.Batter.LastName ?? "", atBat?.Pitcher.LastName ?? "",
        ];
        foreach (var (key, value) in KeyList.Zip(values)) comment = comment.Replace(key, value);
        return comment;
    }

    /// No school can pass its name off as one of the keys.
    static string CheckWord(string word) => KeyList.Any(word.Contains) ? word.Replace('@', '＠') : word;
}
