/*
 * Works out mission progress from running totals in the save, and from values that the save
 * contains anyway. Creating a book already changes the save: it fills in the first totals, renews
 * repeating sheets and opens the next growth sheet. A sheet that counts from its opening remembers
 * the totals of that moment, and progress is the difference. Claims are stored separately, as the
 * target last claimed for each mission and a flag for the sheet. Growth sheets form a chain, in
 * which claiming one sheet's reward opens the next.
 */
using Mission = Quorvin.Model.Mission;
using MissionSheet = Quorvin.Model.MissionSheet;

namespace Quorvin.LocalServer;

/// The school's progress in the missions. Opening the book starts sheets whose time has come.
sealed class MissionBook
{
    /// <summary>
    /// Serves as the end of sheets without one, as the start of missions that are still locked, and
    /// as the upper limit of totals.
    /// </summary>
    const int Never = int.MaxValue;

    readonly Call c;
    readonly MissionState state;
    readonly MissionRules rules;

    public MissionBook(Call c)
    {
        (this.c, state, rules) = (c, c.Save.Missions, c.Content.Record<MissionRules>());
        // Has to come before any sheet is opened. Otherwise the sheet would remember 0, and all
        // earlier wins and logins would count as progress made since.
        if (!state.begun) Begin();
        foreach (var (sheet, period) in rules.reset) Renew(Master.MissionSheet.Get(sheet)!, NumberOf(period));
        if (NextGrowthSheet is { } next && !state.sheets.ContainsKey(next.id)) Open(next, 0);
    }

    static IEnumerable<Model.Master.MissionSheet> GrowthSheets => Master.MissionSheet.GetByCategory(MissionSheet.Category.Growth).OrderBy(sheet => sheet.id);

    /// <summary>
    /// The lowest id without a claimed reward, or null once all are claimed.
    /// </summary>
    Model.Master.MissionSheet? NextGrowthSheet => GrowthSheets.FirstOrDefault(sheet => !IsReceived(sheet));

    // Adds progress from before the missions were counted.
    void Begin()
    {
        // The values below replace the totals instead of adding to them, so a second run would
        // lose what has been counted. The keys are those that NameOf makes without a target.
        state.begun = true;
        var stages = c.Save.Stair.stages;
        state.totals[$"{MissionType.MatchWin}"] = stages.Values.Sum(stage => stage.wins);
        state.totals[$"{MissionType.MatchPlay}"] = stages.Values.Sum(stage => stage.starts);
        state.totals[$"{MissionType.StoryRead}"] = stages.Count(stage => stage.Value.cleared && Master.OrivelleStairsStoryStage.Get(stage.Key) != null);
        state.totals[$"{MissionType.Login}"] = c.Save.User.loginDaysCount;
    }

    // Day 0 was a Monday.
    int NumberOf(Renewal period) => period == Renewal.Day ? c.Today : c.Today / 7;

    // After the clock was set back nothing changes, but the count continues from that day. Unclaimed rewards are sent as presents.
    void Renew(Model.Master.MissionSheet sheet, int period)
    {
        if (state.sheets.TryGetValue(sheet.id, out var old))
        {
            // If the sheet is from day 12 and the clock now says 10, it becomes day 10 and isn't
            // renewed until day 11.
            old.period = Math.Min(old.period, period);
            if (old.period == period) return;
            // This needs the old state, because opening the sheet replaces its remembered totals
            // and claims.
            foreach (var reward in Uncollected(sheet)) Presents.Put(c, "missions", reward);
        }
        Open(sheet, period);
    }

    /// <summary>
    /// Reached steps that weren't claimed, and the reward of the sheet itself if all its missions
    /// are complete.
    /// </summary>
    IEnumerable<GiftableReward> Uncollected(Model.Master.MissionSheet sheet)
    {
        var rewards = MissionsOf(sheet).SelectMany(OpenRungs).SelectMany(rung => rung.Rewards).ToList();
        return IsCleared(sheet) && !IsReceived(sheet) ? rewards.Concat(RewardsOf(sheet)) : rewards;
    }

    /// <summary>
    /// Several missions can count the same event with different targets, so each name is stored
    /// once; a duplicate would throw. Missions that count from the founding are left out, and
    /// nothing is subtracted for them.
    /// </summary>
    void Open(Model.Master.MissionSheet sheet, int period) => state.sheets[sheet.id] = new()
    {
        period = period,
        before = MissionsOf(sheet).Where(mission => CountsFromOpening(sheet, mission))
            .Select(mission => NameOf(MissionRules.TypeOf(mission), mission.targetId)).Distinct()
            .ToDictionary(name => name, name => state.totals.GetValueOrDefault(name)),
    };

    /// <summary>
    /// Repeating sheets count everything from their opening; growth sheets only the types listed in
    /// the rules, so that earlier achievements can count for the rest.
    /// </summary>
    bool CountsFromOpening(Model.Master.MissionSheet sheet, Model.Master.Mission mission) =>
        rules.reset.ContainsKey(sheet.id) || sheet.category == (int)MissionSheet.Category.Growth && rules.sinceOpening.Contains(MissionRules.TypeOf(mission));

    /// Missions for a festival are visible only during it.
    public bool IsShown(Model.Master.MissionSheet sheet) => Master.Mission.GetBySheetId(sheet.id).All(mission =>
        MissionRules.TypeOf(mission) != MissionType.ChapterClear || Stairs.IsOpen(c, Master.OrivelleStairsChapter.Get(mission.targetId)!));

    public MissionSheet Sheet(Model.Master.MissionSheet sheet)
    {
        // A repeating sheet ends when its next period starts, and its rewards can be claimed just
        // as long.
        int end = rules.reset.TryGetValue(sheet.id, out var period) ? (int)c.StartOf(period.NextFirstDay(c.Today)) : Never;
        return new()
        {
            id = sheet.id,
            category = sheet.category,
            priority = sheet.priority,
            cleared = IsCleared(sheet),
            rewardReceived = IsReceived(sheet),
            endAt = end,
            receiveRewardEndAt = end,
            missions = [.. MissionsOf(sheet).Select(Mission)],
        };
    }

    // A growth sheet always has nine missions.
    IEnumerable<Model.Master.Mission> MissionsOf(Model.Master.MissionSheet sheet) =>
        Master.Mission.GetBySheetId(sheet.id)
            .Where(mission => sheet.category == (int)MissionSheet.Category.Growth || RankFor(mission) <= c.Save.User.youthRank);

    /// The rank that unlocks the place of the mission.
    int RankFor(Model.Master.Mission mission) => MissionRules.TypeOf(mission) switch
    {
        MissionType.DrillFinish => c.Constants.drill.youthRankLimit,
        MissionType.LeagueWin => c.Constants.leagueMatch.youthRankLimit,
        _ => 0,
    };

    // Completed missions stay completed, even if a newer version has other conditions.
    bool IsCleared(Model.Master.MissionSheet sheet) =>
        IsReceived(sheet) || !IsAhead(sheet) && MissionsOf(sheet).All(mission => ProgressOf(mission) >= mission.targetValue);

    /// <summary>
    /// A sheet without a state hasn't been claimed.
    /// </summary>
    bool IsReceived(Model.Master.MissionSheet sheet) => state.sheets.GetValueOrDefault(sheet.id) is { received: true };

    /// An earlier growth sheet has to be completed first.
    bool IsAhead(Model.Master.MissionSheet sheet) =>
        sheet.category == (int)MissionSheet.Category.Growth && !state.sheets.ContainsKey(sheet.id);

    public Mission Mission(Model.Master.Mission row)
    {
        // Missions of a locked growth sheet show no progress. OpenRungs recognizes them by this
        // start and offers no rewards.
        if (IsAhead(Master.MissionSheet.Get(row.missionSheetId)!)) return new() { id = row.id, challengeStartAt = Never };
        // The claimed value is a target, not a number of steps, so it can be compared with the
        // mission's target.
        int progress = ProgressOf(row), received = state.sheets.GetValueOrDefault(row.missionSheetId)?.rungs.GetValueOrDefault(row.id) ?? 0;
        return new()
        {
            id = row.id,
            cleared = progress >= row.targetValue,
            rewardReceived = received >= row.targetValue,
            progress = progress,
            intermediateRewardProgress = received,
        };
    }

    /// Completed missions without a claimed reward, the lowest first.
    public IEnumerable<MissionStep> OpenRungs(Model.Master.Mission row)
    {
        var mission = Mission(row);
        return mission.challengeStartAt == Never ? [] : mission.GetMissionSteps().Where(rung => !rung.RewardReceived && mission.progress >= rung.TargetValue)
            .OrderBy(rung => rung.TargetValue).ToArray();
    }

    /// <summary>
    /// Overwrites the previous claim, so steps have to be claimed from the lowest up. A lower one
    /// afterwards would make higher ones look unclaimed.
    /// </summary>
    public void Take(Model.Master.Mission row, MissionStep rung) => StateOf(row.missionSheetId).rungs[row.id] = rung.TargetValue;

    public void TakeSheet(Model.Master.MissionSheet sheet)
    {
        // Set first, because NextGrowthSheet would otherwise still find this sheet and the
        // following one would stay locked.
        StateOf(sheet.id).received = true;
        if (NextGrowthSheet is { } next && !state.sheets.ContainsKey(next.id)) Open(next, 0);
    }

    public static List<GiftableReward> RewardsOf(Model.Master.MissionSheet sheet) =>
        [.. Master.MissionSheetReward.Where(reward => reward.missionSheetId == sheet.id).Select(reward => new GiftableReward(reward))];

    /// <summary>
    /// Creates a state for sheets that were never opened. For a growth sheet the mere existence of
    /// a state means unlocked, so this mustn't be called for one that is still ahead.
    /// </summary>
    SheetState StateOf(int sheet) => state.sheets.TryGetValue(sheet, out var known) ? known : state.sheets[sheet] = new();

    /// <summary>
    /// Added as a long and then capped, so a full total stays at the limit instead of turning
    /// negative.
    /// </summary>
    public void Add(MissionType type, int target, int amount) => state.totals[NameOf(type, target)] = (int)Math.Min((long)Total(type, target) + amount, Never);

    public int Total(MissionType type, int target) => state.totals.GetValueOrDefault(NameOf(type, target));

    /// <summary>
    /// Totals with and without a target are separate: an event for target 5 doesn't raise the
    /// general total. The names are keys in the save, so a renamed type would lose its count.
    /// </summary>
    static string NameOf(MissionType type, int target) => target == 0 ? $"{type}" : $"{type} {target}";

    /// The repeating missions that count this event.
    public (Model.Master.Mission Mission, int Progress)[] ProgressOf(MissionType type, int target) =>
    [
        .. from sheet in rules.reset.Keys from mission in Master.Mission.GetBySheetId(sheet)
            where MissionRules.TypeOf(mission) == type && mission.targetId == target select (mission, ProgressOf(mission)),
    ];

    /// <summary>
    /// If the total was 40 at the opening and is 43 now, progress is 3. Without a remembered value
    /// the whole total counts.
    /// </summary>
    public int ProgressOf(Model.Master.Mission mission)
    {
        var (type, target) = (MissionRules.TypeOf(mission), mission.targetId);
        return Reached(type, target) - (state.sheets.GetValueOrDefault(mission.missionSheetId)?.before.GetValueOrDefault(NameOf(type, target)) ?? 0);
    }

    /// The total since the founding of the school.
    public int Reached(MissionType type, int target) => type switch
    {
        MissionType.StageClear => c.Save.Stair.IsCleared(target) ? 1 : 0,
        MissionType.ChapterClear => Stairs.FlagsOf(c, target).HasFlag(Model.OrivelleStairs.ChapterFlag.IsClear) ? 1 : 0,
        MissionType.CharacterLevel => Girls.Select(card => card.level).DefaultIfEmpty().Max(),
        MissionType.YouthRank => c.Save.User.youthRank,
        MissionType.CharacterTrustRank => ProfileOf(target)?.trustRank ?? 1,
        MissionType.CharacterTrustLevel => ProfileOf(target)?.trustLevel ?? 1,
        MissionType.HallOfFame => Girls.Count(card => card.isHallOfFame),
        MissionType.DrillFieldLevel => c.Save.Drills.fields.Select(field => field.level).DefaultIfEmpty().Max(),
        MissionType.GirlsStarted =>
            Master.CharacterProfile.Count(girl => girl.category == PortalProfiles.OwnSchool && Total(MissionType.CharacterMatchPlay, girl.id) > 0),
        MissionType.PhotoCollect => c.Save.Photos.memorialPhotos?.Sum(photo => photo.amount) ?? 0,
        _ => Total(type, target),
    };

    /// <summary>
    /// Includes the reserve, so that sending a girl there doesn't lower the highest level or the
    /// number in the hall of fame.
    /// </summary>
    IEnumerable<Model.Character> Girls => c.Save.Cards.All.Concat(c.Save.Reserve.All);

    /// <summary>
    /// Null if she has no profile yet; her trust then counts as 1.
    /// </summary>
    PlayerCharacterProfile? ProfileOf(int id) => c.Save.Profiles.characterProfiles?.Find(profile => profile.characterProfileId == id);
}
