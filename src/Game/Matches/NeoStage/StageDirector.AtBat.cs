/*
 * Builds the librettos, the ordered stages of a cut-in, that show a play and its result. The
 * public methods choose which stages belong to an occasion, and the private stage methods each
 * build one stage or return null when it doesn't apply to the play. Most stages hand Build a
 * layout name and a callback that fills the scene with girls, score and triggers. HeroOf decides
 * who stands for the player's side, and ShowHero and ShowHit turn the outcome into animation
 * triggers, so several stages share the same reading of a play. The methods also read the running
 * match through Context, Match and Player, so they depend on its state as well as on the at-bat.
 */
namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Model;
using Quorvin.Scene;
using static Libretto;
using Position = Quorvin.Model.Position;

// Scenes about a play and its result.
public static partial class StageDirector
{
    const string FailedFace = "sad";
    /// <summary>
    /// The levels are handed to the buddy lookup, with a higher one for fielders than for batters.
    /// The trust rank is an inclusive limit, so a girl at rank 5 already counts as close.
    /// </summary>
    const int BuddyLevelAtBat = 2, BuddyLevelInField = 4, CloseTrustRank = 5;

    /// <summary>
    /// The stages come in playing order. A walk-off scene replaces the result and sets the score
    /// itself, so the runs stage is left out then, or the score would be shown twice.
    /// </summary>
    public static Libretto GetLibrettoFull(IUsableAtBat atBat, SceneObject parent)
    {
        // Brief mode drops the three stages before the result and also changes the last one,
        // because GetRunsStage reads the same setting.
        bool brief = Directing.IsBrief;
        // This tells that the player's side bats and that the play isn't a steal. It doesn't look
        // at whether a run came in.
        bool scores = atBat.IsPlayerTurn && !atBat.IsStealBase();
        return LibrettoOf(
            brief ? null : GetBuddyStage(atBat, parent),
            brief || TutorialData.GetTutorialFinished() ? null : GetBeforeBatStage(atBat, parent),
            brief ? null : GetSpecificSkillStage(atBat, parent),
            atBat.IsWalkOff() ? GetWalkOffStage(atBat, parent) : GetResultStage(atBat, parent),
            !scores || atBat.IsWalkOff() ? null : GetRunsStage(atBat, parent));
    }

    /// <summary>
    /// The play is still open here, so the skills that helped are held back.
    /// </summary>
    public static Libretto GetLibrettoStandoff(IUsableAtBat atBat, SceneObject parent) => LibrettoOf(GetBeforeBatStage(atBat, parent, namesSkills: false));

    /// <summary>
    /// The trust scene has a score board of its own and sets the same news on it, so it takes the
    /// place of the plain score scene. In brief mode without news, and outside the drama view,
    /// GetScoreStage returns null and nothing is shown.
    /// </summary>
    static StageSet? GetRunsStage(IUsableAtBat atBat, SceneObject parent) =>
        Directing.IsBrief ? GetScoreStage(atBat, parent, NewsAtHome(atBat)) : GetTrustStage(atBat, parent);

    /// The first run of the game is announced when the batter comes home. A play that turns the match has already been announced
    /// in large letters.
    static string NewsAtHome(IUsableAtBat atBat) => atBat.IsHomeRun() && !ResultSpriteController.TurnsMatch(atBat) ? NewsOf(atBat, isNamed: true) : "";

    /// For a play that turned the match and was shown on the field.
    public static Libretto GetLibrettoTurn(IUsableAtBat atBat, SceneObject parent) => LibrettoOf(GetResultStage(atBat, parent), GetRunsStage(atBat, parent));

    /// For a batted ball in a duel, which has already shown everything else.
    public static Libretto GetLibrettoOnlyScore(IUsableAtBat atBat, SceneObject parent) =>
        LibrettoOf(GetScoreStage(atBat, parent, Context.Sequence!.DramaViewEnable && atBat.IsBat() ? "" : NewsOf(atBat, isNamed: false)));

    /// For a play that the field has already named.
    public static Libretto GetLibrettoOnlyTurn(IUsableAtBat atBat, SceneObject parent) =>
        LibrettoOf(GetScoreStage(atBat, parent, NewsOf(atBat, isNamed: true)));

    /// For example "Bases-Loaded Walk: Tie Game!".
    static string NewsOf(IUsableAtBat atBat, bool isNamed)
    {
        // There are three outcomes. Without a turn in the score, the words for the play stand
        // alone, and they are empty if the field has named it. With a turn, a named play gives
        // just the words for the turn, and an unnamed one joins both through the format, turn
        // first and play second.
        string play = isNamed ? "" : ResultPlate.WordsFor(atBat);
        return ResultSpriteController.ScoreSituationOf(atBat) is not { } turn ? play
            : isNamed ? Localize.I.Get($"MatchCutin{turn}") : Localize.I.Format("MatchCutinNews", Localize.I.Get($"MatchCutin{turn}"), play);
    }

    /// For either side. The swing itself has already been shown.
    public static Libretto GetLibrettoWalkOff(IUsableAtBat atBat, SceneObject parent) => LibrettoOf(GetWalkOffStage(atBat, parent));

    public static Libretto GetLibrettoOnlyResult(IUsableAtBat atBat, SceneObject parent) => LibrettoOf(GetResultStage(atBat, parent));

    /// For a rival's home run, or a hit that turns the match late.
    public static Libretto GetLibrettoRivalHit(IUsableAtBat atBat, SceneObject parent) => LibrettoOf(
        Build<AtBatAnimationController>("RivalHit", parent, StageState.Result, scene =>
        {
            scene.Object.InChildren<ResultSpriteController>(inactive: true)?.SetResultSprite(atBat);
            scene.SetSameEnemyCharacter(Rival(atBat.Batter.memberId));
            // ShowHit is called directly, because ShowHero would put the pitcher of the player's
            // side on stage instead of following the rival batter.
            ShowHit(scene, atBat);
        }),
        GetScoreStage(atBat, parent));

    /// <summary>
    /// Anything but a steal gives null, not an empty libretto, so callers have to check for it.
    /// </summary>
    public static Libretto? GetOnlyBaseSteal(IUsableAtBat atBat, SceneObject parent) =>
        atBat.IsStealBase() ? LibrettoOf(GetBeforeBatStage(atBat, parent), GetResultStage(atBat, parent)) : null;

    /// For the pitcher and her catcher after the last out. The sides may have changed by now.
    public static Libretto GetLibrettoEscape(IUsableAtBat lastOut, SceneObject parent) =>
        LibrettoOf(Build<CharacterAnimationController>("Escape", parent, StageState.Result, scene =>
            scene.SetPlayerCharacters(new[] { lastOut.Pitcher, lastOut.Catcher }.Select(girl => girl?.PlayerCharacter).OfType<ICharacter>())));

    static StageSet? GetBuddyStage(IUsableAtBat atBat, SceneObject parent)
    {
        // At bat the hero is the batter. In the field she depends on how the out was made, and
        // without a hero or a friend of hers on the team the stage is dropped.
        var hero = atBat.IsPlayerTurn ? atBat.Batter.PlayerCharacter : FindBuddyDefender(atBat);
        if (hero == null || FindBuddy(hero, atBat.IsPlayerTurn) is not { } buddy) return null;
        return Build<BuddyAnimationController>("Buddy", parent, StageState.Buddy, scene => scene.SetBuddyCharacters([hero, buddy], atBat.IsPlayerTurn));
    }

    /// A batter always has the same friend; in the field, any friend will do.
    static ICharacter? FindBuddy(ICharacter hero, bool atBat)
    {
        // Each pair names the other girl by profile, and that profile is then looked up among the
        // team members. A friend who isn't on the team therefore yields no entry.
        var friends = Player.Buddies.GetAllByProfileId(hero.CharacterProfileId, atBat ? BuddyLevelAtBat : BuddyLevelInField)
            .SelectMany(pair => Match.playerTeam.members.Where(member => member.character?.characterProfileId == pair.GetBuddyFor(hero.CharacterProfileId)));
        return (atBat ? friends.FirstOrDefault() : friends.Sample())?.PlayerCharacter;
    }

    static ICharacter? FindBuddyDefender(IUsableAtBat atBat)
    {
        // Apart from strikeouts, a fielder gets the scene for a batted ball with a recorded
        // defender. Other plays have no hero.
        if (!atBat.IsStrikeOut()) return atBat.IsBat() && atBat.DefensePlayer is { } position ? Defender(position) : null;
        // Girls without a pair are filtered out before the choice. Otherwise the catcher might be
        // picked without a friend while the pitcher has one, and the scene would be lost.
        return new[] { atBat.Pitcher.PlayerCharacter, atBat.Catcher?.PlayerCharacter }
            .Where(player => player != null && Player.Buddies.GetAllByProfileId(player.CharacterProfileId, BuddyLevelInField).Count > 0).Sample();
    }

    /// <param name="namesSkills">Whether to name the skills that helped. Before the play is decided, this would seem to promise a
    /// success.</param>
    static StageSet? GetBeforeBatStage(IUsableAtBat atBat, SceneObject parent, bool namesSkills = true) =>
        Build<AtBatAnimationController>("AtBatCutIn", parent, StageState.BeforeBat, scene =>
        {
            scene.Object.InChildren<Stands>(inactive: true)?.Show();
            scene.SetMoment(AtBatDrama.Ease.Before(atBat));
            // With inField false the pitcher stands for the defence even if another girl will make
            // the play, so the scene doesn't give away who fields the ball.
            var hero = ShowHero(scene, atBat, inField: false);
            // This mirrors HeroOf: catcher against runner in a steal, pitcher against batter
            // otherwise. Change both together, or a girl could face someone from the wrong duel.
            scene.SetSameEnemyCharacter(Rival((atBat.IsStealBase()
                ? atBat.IsPlayerTurn ? atBat.Catcher : atBat.BaseStealRunner
                : atBat.IsPlayerTurn ? atBat.Pitcher : atBat.Batter)?.memberId));
            scene.SetSkills(namesSkills && hero != null ? hero.CurrentTriggeredSkills : []);
        });

    static StageSet? GetSpecificSkillStage(IUsableAtBat atBat, SceneObject parent)
    {
        // When the rival bats, HeroOf names the pitcher. An out made by another fielder is
        // therefore excluded, as the pitcher's skill didn't bring it.
        if (!atBat.IsPlayerTurn && !atBat.IsStealBase() && !IsPitchersPlay(atBat)) return null;
        var hero = HeroOf(atBat);
        // The skill must be active. If it isn't, no lesser one is shown instead.
        var skill = hero?.CurrentTriggeredSkills.Where(skill => skill is { isInborn: false, SkillMaster.SpecificSkill: true }
            && !(skill.isForField && atBat.IsPlayerTurn))
            .MaxBy(skill => skill.SkillMaster!.rarity);
        // The pattern also fails for null, which covers a missing hero and a hero without a
        // matching skill.
        if (skill is not { inActive: false }) return null;
        return Build<AtBatAnimationController>("UniqueSkill", parent, StageState.SpecificSkill, scene =>
        {
            ShowHero(scene, atBat, inField: false);
            scene.SetSpecificSkill(skill);
        });
    }

    static StageSet? GetResultStage(IUsableAtBat atBat, SceneObject parent)
    {
        // A rival's at-bat that ended without a steal, a strikeout or a recorded defender has
        // nobody on the player's side to show.
        if (!atBat.IsPlayerTurn && !atBat.IsStealBase() && !atBat.IsStrikeOut() && atBat.DefensePlayer == null) return null;
        return Build<AtBatAnimationController>(GetResultPath(atBat), parent, StageState.Result, scene =>
        {
            scene.Object.InChildren<ResultSpriteController>(inactive: true)?.SetResultSprite(atBat);
            scene.Object.InChildren<Stands>(inactive: true)?.Show();
            // The layouts are shared by many results, so the object is switched off explicitly for
            // anything but a home run. A layout without it is fine.
            scene.Object.Find("flight")?.Active = atBat.IsHomeRun();
            // The sad face is for the player's side: her runner was caught or forced out, or the
            // rival's steal succeeded.
            if (atBat.IsPlayerTurn ? atBat.IsFailureStealBase() || atBat.IsForceOut() : atBat.IsSuccessStealBase()) scene.SetCharacterFacial(FailedFace);
            // This isn't the same test as for the face. A force-out that still moved another
            // runner gives the sad face, but wasn't in vain.
            if (HelpsRival(atBat)) scene.SetInVain();
            ShowHero(scene, atBat, inField: true);
        }, occasion: atBat.WinsWithOut() ? "LastOut" : "");
    }

    static bool HelpsRival(IUsableAtBat atBat) => atBat.IsPlayerTurn ? IsOutInVain(atBat) || atBat.IsFailureStealBase() : atBat.IsSuccessStealBase();

    /// <summary>
    /// An out counts as in vain when nothing was gained from it. One that brings a run home or
    /// moves a runner, or a sacrifice bunt, doesn't count.
    /// </summary>
    static bool IsOutInVain(IUsableAtBat atBat) => atBat.IsOut() && !atBat.IsOffenceScored() && !atBat.IsSacrificeBunt() && !atBat.HasMovedRunners();

    static StageSet? GetWalkOffStage(IUsableAtBat atBat, SceneObject parent) => Build<WalkOffAnimationController>(atBat.IsPlayerTurn
        ? "WalkOff" : "RivalWalkOff", parent, StageState.Result, scene =>
    {
        var side = atBat.IsPlayerTurn ? Match.playerTeam : Match.rivalTeam;
        foreach (var field in scene.Object.AllInChildren<Stands>(inactive: true)) field.Show();
        scene.Object.InChildren<ResultSpriteController>(inactive: true)?.SetResultSprite(atBat);
        SetScore(scene.Score, atBat, atBat.BeforeGameSituation!);
        var home = atBat.GetReturnedPlayers();
        var hero = atBat.Batter.PlayerCharacter!;
        // Picks the girl who brought the winning run. PointDiff is the number of entries to pass
        // over: at a tie it is 0 and home[0] is taken, and one run behind, home[1]. The cap keeps
        // the index inside the list, so a PointDiff of 3 with two girls home gives home[1]. It
        // mustn't be negative. If nobody came home or the member isn't found, the batter takes
        // this place too.
        var runner = home.Count == 0 ? null : side.GetMember(home[Math.Min(atBat.BeforeGameSituation!.PointDiff, home.Count - 1)]);
        // Around puts the hero first and removes her second entry from the nine, so skipping one
        // leaves her teammates without her.
        scene.SetPeople(hero, runner?.PlayerCharacter ?? hero, Around(hero, NineOf(atBat.IsPlayerTurn)).Skip(1));
        scene.SetCatcher(atBat.Catcher?.PlayerCharacter, isOwn: !atBat.IsPlayerTurn);
        // When the rival wins, the player's own girls are the ones left on the field. Positions
        // without a girl are dropped.
        if (!atBat.IsPlayerTurn)
            scene.SetPlayerCharacters(new[] { Position.Index.Catcher, Position.Index.Pitcher, Position.Index.ShortStop }.Select(Defender).OfType<ICharacter>());
        // Home runs and walks get a trigger of their own. The delay trigger is then "Swing" for an
        // own home run outside the drama view, and "Run" for everything else.
        if (atBat.IsHomeRun()) scene.SetHomeRun();
        else if (atBat.IsWalk()) scene.SetWalk();
        // any other hit has already been shown on the field
        scene.SetTriggerDelay(atBat.IsPlayerTurn && atBat.IsHomeRun() && !Context.Sequence!.DramaViewEnable ? "Swing" : "Run");
    });

    /// Plays that change the score more are shown larger.
    static string GetResultPath(IUsableAtBat atBat)
    {
        var (before, after) = (atBat.BeforeGameSituation!, atBat.AfterGameSituation);
        // A tie counts as not winning, so going from 2-2 to 3-2 takes the lead. LateInning itself
        // is already late.
        bool takesLead = !before.IsPlayerWinning && after.IsPlayerWinning, isLate = atBat.InningNumber >= MatchCommon.LateInning;
        bool decides = atBat.IsPlayerTurn && isLate && (takesLead || atBat.IsOffenceEqualized());
        // The order of the tests matters from here on, since the first match sets the size. An out
        // that wins the match comes before the rule that makes outs small.
        if (atBat.WinsWithOut() && atBat.IsOut()) return "ResultHuge";
        // And binds tighter than or: a steal is small in any case, while a caught ball is small
        // unless it ties the match or takes the lead late, as a sacrifice fly can.
        if (atBat.IsStealBase() || atBat.IsCaughtBattingOut() && !decides) return "ResultSmall";
        // A rival's home run stays at "ResultHomeRun". For the player's side, a solo shot from 1-5
        // to 2-5 gets that layout as well, unless it is her team's first of the match.
        if (atBat.IsHomeRun())
            return atBat.IsPlayerTurn && (atBat.Point() > 1 || takesLead || atBat.IsOffenceEqualized() || IsFirstHomeRun(atBat))
                ? "ResultHuge" : "ResultHomeRun";
        // The pitcher ends a half with runners on base, either late or with the bases full. Caught
        // balls don't get here, as they have returned above.
        bool endsThreat = (isLate || before.baseSituation.IsFullBase) && !atBat.IsPlayerTurn && IsPitchersPlay(atBat)
            && atBat.IsEndOffense() && before.NumOfBaseRunner > 0;
        if (decides || endsThreat) return "ResultHuge";
        // A single that makes it 1-0 is "ResultLarge" before the late innings. Later the same hit
        // has already returned "ResultHuge".
        return takesLead ? "ResultLarge" : "ResultSmall";
    }

    /// The first home run of the player's side in this match.
    static bool IsFirstHomeRun(IUsableAtBat atBat) =>
        !Match.innings.Where(half => half.isPlayerTurn).SelectMany(half => half.atBats)
            .Any(other => other.IsHomeRun() && other.SerialNumber < atBat.SerialNumber);

    /// The runner was too far from first base when the throw came.
    static StageSet? GetTagStage(IUsableAtBat atBat, SceneObject parent) => Build<AtBatAnimationController>("ResultSmall", parent, StageState.Result, scene =>
    {
        scene.Object.InChildren<ResultSpriteController>(inactive: true)?.SetResultSprite(atBat);
        scene.SetGrounderCatchTrigger();
        // ShowHero would show the catcher for a steal, but this tag belongs to the first baseman,
        // so she is set directly.
        scene.SetSamePlayerCharacter(Defender(Position.Index.First));
    });

    /// On the field, the score in the corner is enough. Only news needs a scene.
    static StageSet? GetScoreStage(IUsableAtBat atBat, SceneObject parent, string news = "") => news == "" && !Context.Sequence!.DramaViewEnable ? null :
        Build<ScoreController>(Context.Sequence!.DramaViewEnable ? "PointGetInDuel" : "PointGet", parent, StageState.Score, scene =>
        {
            // In the drama view the stage is built even without news. SetNews then hides the
            // plate, and the score counts up alone.
            SetScore(scene, atBat, atBat.BeforeGameSituation!);
            scene.SetNews(news, atBat.IsPlayerTurn);
        });

    static StageSet? GetTrustStage(IUsableAtBat atBat, SceneObject parent) => Build<TrustAnimationController>("Trust", parent, StageState.Trust, scene =>
    {
        SetScore(scene.ScoreController, atBat, atBat.BeforeGameSituation!);
        scene.ScoreController.SetNews(NewsAtHome(atBat), isOwn: true);
        // The most trusted girl comes first. The sort is stable, so equals keep the reversed
        // order: if A, B and C came home and B and C are equal below A, the result is A, C, B.
        Member[] home = [.. atBat.GetReturnedPlayers().Reverse().Select(Match.playerTeam.GetMember).OfType<Member>()
            .OrderByDescending(member => (member.trustRank, member.trustLevel))];
        // One close girl is enough. An unfinished tutorial counts as close, too.
        bool close = home.Any(member => member.trustRank >= CloseTrustRank) || !TutorialData.GetTutorialFinished();
        scene.SetTrustTrigger(atBat.IsTurn() && (close || atBat.InningNumber >= MatchCommon.LateInning));
        scene.SetPlayerCharacters(home.Select(AsNew).OfType<ICharacter>());
    });

    /// Shows the girl of the player's side who made the play, with the matching animation.
    /// <param name="inField">Shows the fielder instead of the pitcher.</param>
    static PlayerBase? ShowHero(AtBatAnimationController scene, IUsableAtBat atBat, bool inField)
    {
        // The hero is returned even if a forced-out runner or a fielder is shown in her place,
        // because GetBeforeBatStage takes the skills from her.
        var hero = HeroOf(atBat);
        // The batter is safe.
        bool isForced = inField && atBat.IsPlayerTurn && atBat.IsForceOut();
        var shown = isForced ? Match.playerTeam.GetMember(atBat.ForcedOutRunnerId())?.PlayerCharacter : hero?.PlayerCharacter;
        if (isForced || atBat.IsStealBase() && atBat.IsPlayerTurn) scene.SetStolenBaseTrigger();
        else if (atBat.IsStealBase()) scene.SetCaughtStealingTrigger();
        else if (atBat.IsPlayerTurn && inField && IsOutInVain(atBat)) scene.SetBeatenTrigger();
        else if (atBat.IsPlayerTurn && !inField) scene.SetOffenseTrigger();
        else if (atBat.IsPlayerTurn)
        {
            // The batter is set before ShowHit, which relies on it. Returning here keeps her from
            // being set again below.
            scene.SetSamePlayerCharacter(shown, Feelings.JoysAfter(atBat));
            ShowHit(scene, atBat);
            return hero;
        }
        else if (IsPitchersPlay(atBat)) scene.SetNicePitchTrigger();
        else
        {
            // A play without ballistic data falls into the jumping catch, since null doesn't equal
            // Grounder.
            if (atBat.Ballistic?.Angle == Ballistic.AngleEnum.Grounder) scene.SetGrounderCatchTrigger();
            else scene.SetJumpingCatchCatchTrigger();
            scene.SetFinePlayTrigger();
            // In the result the fielder replaces the pitcher. If no defender is recorded, the
            // pitcher stays.
            if (inField && atBat.DefensePlayer is { } position) shown = Defender(position);
        }
        scene.SetSamePlayerCharacter(shown, Feelings.JoysAfter(atBat));
        return hero;
    }

    /// Shows what the batter has done, and for a bunt also the runner who advanced. The batter herself has already been set.
    static void ShowHit(AtBatAnimationController scene, IUsableAtBat atBat)
    {
        var side = atBat.IsPlayerTurn ? Match.playerTeam : Match.rivalTeam;
        // Girls who scored come before those still on base, so the bunt scene prefers a runner who
        // came home. Just the first is looked up, and without a character for her the normal
        // batting trigger is used.
        var runners = atBat.Scorers().Concat(atBat.AfterGameSituation.baseSituation.Runners);
        if (atBat.IsSacrificeBunt() && runners.Select(side.GetMember).FirstOrDefault()?.PlayerCharacter is { } runner) scene.SetBunt(runner);
        else scene.SetOffenseTrigger();
    }

    static PlayerBase? HeroOf(IUsableAtBat atBat) => atBat.IsStealBase()
        ? atBat.IsPlayerTurn ? atBat.BaseStealRunner : atBat.Catcher
        : atBat.IsPlayerTurn ? atBat.Batter : atBat.Pitcher;

    /// <summary>
    /// The exception for bunts applies to balls fielded by the pitcher, not to strikeouts. A
    /// sacrifice bunt that she picks up gave the rival what they wanted.
    /// </summary>
    static bool IsPitchersPlay(IUsableAtBat atBat) =>
        atBat.IsStrikeOut() || atBat.DefensePlayer == Position.Index.Pitcher && !atBat.IsSacrificeBunt();
}
