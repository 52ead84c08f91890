/*
 * Builds the librettos for moments around the plays, such as turning points, orders, stops and
 * pick-off throws, and gathers the team in a scene that already exists. Most methods build a
 * single stage from a layout name and a callback that hands the girls and triggers to the scene.
 * OwnOf, NineOf and TargetsOf find the girls, and Around puts the most important one first without
 * repeating her. Their results can contain gaps, which are dropped before a scene gets the list.
 * Much is read from the running match through Context, Match and CurrentInning, so these methods
 * must be called while it still stands at the moment to be shown.
 */
namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.Match.Data;
using Quorvin.Model;
using static Libretto;
using Position = Quorvin.Model.Position;
using Tactics = Quorvin.Match.Data.Tactics;

// Scenes that don't belong to a play: a decisive moment, an order, or a stop.
public static partial class StageDirector
{
    const int LeftHand = 1;

    /// <summary>
    /// The order is the one in which scenes receive the girls. The number of infielders is also the
    /// limit between the group and team layouts in GetLibrettoTactics.
    /// </summary>
    static readonly Position.Index[]
        Infielders = [Position.Index.Third, Position.Index.ShortStop, Position.Index.Second, Position.Index.First],
        Outfielders = [Position.Index.Left, Position.Index.Center, Position.Index.Right];

    public static Libretto GetLibrettoTurning(IUsableAtBat atBat, SceneObject parent) =>
        LibrettoOf(Build<TurningAnimationController>("TurningPoint", parent, StageState.Turning, scene =>
        {
            // This layout must contain a score controller, while the climax layouts may do without
            // one.
            SetScore(scene.Get<ScoreController>()!, atBat, atBat.AfterGameSituation);
            scene.SetSamePlayerCharacter(OwnOf(atBat));
            scene.SetSameEnemyCharacter(Rival(atBat.IsPlayerTurn ? atBat.Pitcher.memberId : atBat.Batter.memberId));
            if (atBat.IsPlayerTurn) scene.SetOffenseTrigger();
            else scene.SetDefenseTrigger();
        }));

    /// The whole team stands behind its batter or pitcher.
    public static Libretto GetLibrettoClimax(IUsableAtBat atBat, SceneObject parent, bool isNoHitter = false) =>
        LibrettoOf(Build<CharacterAnimationController>(atBat.IsPlayerTurn ? "Climax" : isNoHitter ? "ClimaxNoHitter" : "ClimaxDefense",
            parent, StageState.Turning, scene =>
        {
            if (scene.Get<ScoreController>() is { } board) SetScore(board, atBat, atBat.AfterGameSituation);
            // In the field the pitcher comes first through OwnOf, followed by the catcher, four
            // infielders and three outfielders, which makes nine. Changing the arrays changes that
            // sum.
            scene.SetPlayerCharacters(Around(OwnOf(atBat), atBat.IsPlayerTurn ? Nine
                : [Defender(Position.Index.Catcher), .. Infielders.Concat(Outfielders).Select(Defender)]));
        }));

    /// The team gathers around the girl who won the match with the last swing, or else around the best player still in the match.
    /// She gets the largest place.
    public static void Gather(IUsableAtBat last, SceneObject parent)
    {
        ICharacter[] nine = [.. Nine.OfType<ICharacter>()];
        // The first girl in the heroine list who is among the current nine wins, so one who has
        // been replaced is passed over. After a walk-off, or if nobody matches, best is null and
        // the batter or pitcher of the last play takes the centre.
        var best = last.IsWalkOff() ? null : Context.GameData!.Record.GetHeroineList().ConvertAll(record => record.TeamCharacter?.Character)
            .Find(girl => Array.Exists(nine, there => there.CharacterId == girl?.CharacterId));
        // Zip stops at the shorter side: spare places keep what the layout gave them, and spare
        // girls aren't shown.
        foreach (var (place, girl) in parent.AllInChildren<CharacterImage>(inactive: true).OrderByDescending(place => place.Rect.Height)
            .Zip(Around(best ?? OwnOf(last), nine)))
            place.SetCharacter(girl);
    }

    /// The batter or the pitcher, whoever plays for the player's side.
    static ICharacter? OwnOf(IUsableAtBat atBat) => (atBat.IsPlayerTurn ? (PlayerBase)atBat.Batter : atBat.Pitcher).PlayerCharacter;

    /// <summary>
    /// DistinctBy keeps the first entry for each id, so the girl put in front stays there and her
    /// later one goes. With C first and the side A, B, C, D, the result is C, A, B, D. If first is
    /// null, the side simply keeps its order.
    /// </summary>
    static IEnumerable<ICharacter> Around(ICharacter? first, IEnumerable<ICharacter?> side) =>
        side.Prepend(first).OfType<ICharacter>().DistinctBy(girl => girl.CharacterId);

    /// <param name="isKnown">The player knows this scene, so it is shorter.</param>
    public static Libretto GetLibrettoTactics(Tactics tactics, SceneObject parent, bool isKnown = false)
    {
        // An order without a master tactic has nothing to show and gives an empty libretto, not
        // null.
        if (tactics.MasterTactic is not { } order) return LibrettoOf();
        ICharacter[] people = [.. TargetsOf(tactics).OfType<ICharacter>()];
        // The layout follows from the number of girls found: seven defenders get "TeamTactics",
        // three outfielders or four infielders "GroupTactics", and one girl or none "Tactics".
        string layout = people.Length > Infielders.Length ? "TeamTactics" : people.Length > 1 ? "GroupTactics" : "Tactics";
        return LibrettoOf(Build<TacticsAnimationController>(layout, parent, StageState.Tactics, scene =>
        {
            scene.SetTactic(order);
            scene.SetPlayerCharacters(people);
            // A tidal order takes precedence, so it isn't shortened even if the player knows the
            // scene.
            if (tactics.Tidal) scene.Ride();
            else if (isKnown) scene.SetTriggerDelay("Known");
        }));
    }

    /// The team huddle.
    /// <param name="isKnown">The player has seen it in this match, so only the shout is shown.</param>
    public static Libretto GetLibrettoHuddle(SceneObject parent, bool isKnown = false) =>
        LibrettoOf(Build<CharacterAnimationController>("Huddle", parent, StageState.Tactics, scene =>
        {
            scene.SetPlayerCharacters(Nine.OfType<ICharacter>());
            if (isKnown) scene.SetTriggerDelay("Known");
        }));

    /// <summary>
    /// The newcomer is handed in by the caller instead of being looked up through TargetsOf.
    /// Without a profile her name is left empty.
    /// </summary>
    public static Libretto GetEntrance(Quorvin.Model.Master.Tactic order, ICharacter coming, SceneObject parent) =>
        LibrettoOf(Build<TacticsAnimationController>("Tactics", parent, StageState.Tactics, scene =>
        {
            scene.SetTactic(order);
            scene.SetNewcomer(coming.ProfileMaster?.FullName ?? "", order.title);
            scene.SetPlayerCharacters([coming]);
        }));

    /// For a gesture that the team takes for a sign.
    public static Libretto GetSupposedSign(SceneObject parent) =>
        LibrettoOf(Build<TacticsAnimationController>("TeamTactics", parent, StageState.Tactics, scene =>
        {
            scene.SetSupposed(Localize.I.Get("matchSupposedSignFrom"), Localize.I.Get("matchSupposedSign"), Localize.I.Get("matchSupposedSignAnswer"));
            // The batter or pitcher of the player's side leads, and the rest follow in batting
            // order without her.
            scene.SetPlayerCharacters(Around(OwnOf(Context.AtBat), Nine));
        }));

    /// <summary>
    /// The first test that holds decides, so the wide groups, defence and all, come last. An order
    /// that fits none gives an empty list. Entries can be null, and the caller has to drop them.
    /// </summary>
    static IEnumerable<ICharacter?> TargetsOf(Tactics tactics)
    {
        var atBat = Context.AtBat;
        if (tactics.ToPitcher()) return [atBat.Pitcher.PlayerCharacter];
        if (tactics.ToHitter()) return [atBat.Batter.PlayerCharacter];
        if (tactics.ToFirstRunner()) return [Shown(CurrentInning.ground.First(), opponent: false)];
        if (tactics.ToInfielder()) return Infielders.Select(Defender);
        if (tactics.ToOutfielder()) return Outfielders.Select(Defender);
        return tactics.ToDefence() ? Outfielders.Concat(Infielders).Select(Defender) : tactics.ToAll() ? Nine : [];
    }

    static IEnumerable<ICharacter?> Nine => NineOf(own: true);

    /// The current nine of that side, in batting order.
    static IEnumerable<ICharacter?> NineOf(bool own)
    {
        // The simulator must exist by now. The order is read anew on each call, so substitutions
        // are included.
        var match = Match.LogicCore.Simulator!;
        var order = (own ? match.PlayerTeam() : match.OpponentTeam()).order;
        // Places in the batting order start at 1, not 0. The query runs when it is enumerated, and
        // a place may yield null.
        return Enumerable.Range(1, MatchCommon.MemberCurrentMax).Select(place => Shown(order.BattingOrderAt(place), opponent: !own));
    }

    /// <param name="arts">The girls who add their art, and for each whether it is shown and changes the music.</param>
    public static Libretto GetLibrettoTacticArts(IEnumerable<(int CharacterId, bool PlayAnime, bool PlayBgm)> arts, SceneObject parent) =>
        LibrettoOf([.. arts.Select(art => GetTacticsArtStage(art.CharacterId, art.PlayAnime, art.PlayBgm, parent))]);

    /// Has workers draw the large cards of the girls who may get a scene of their own.
    public static void PrepareCards()
    {
        // Without the card layout there is no size to draw for, so nothing is prepared.
        if (Layouts.Find(Stage + "CardScene")?.Find("character") is not { } place) return;
        // Just members with an animated art or a tide break are prepared. The size is that of the
        // place in the layout times the pixel scale, so it has to follow that layout.
        foreach (int id in Match.playerTeam.members.Select(member => member.characterId))
            if (Master.CharacterTacticArt.GetByCharacterId(id)?.animationExists == true || Master.CharacterTideBreak.GetByCharacterId(id) != null)
                Master.Character.Get(id)?.GetCharacterListLargeSprite().Prepare(place.Rect.Size * World.Current.PixelScale);
    }

    static StageSet? GetTacticsArtStage(int characterId, bool playAnime, bool playBgm, SceneObject parent)
    {
        // Without an art or a card for this girl the stage is left out, and the other arts still
        // play.
        if (Master.CharacterTacticArt.GetByCharacterId(characterId) is not { } art || Master.Character.Get(characterId) is not { } card) return null;
        int music = playBgm ? art.bgmId : 0;
        // If the animation is off, a stage set without a scene carries the music. The music is 0
        // when this art shouldn't change it.
        return !playAnime ? new TacticArtStageSet(music)
            : Build<TacticsArtAnimationController>("TacticsArt", parent, StageState.Tactics, scene => scene.SetArt(card, art, music));
    }

    /// <param name="isKnown">A reason that was shown before is shown more briefly.</param>
    public static Libretto GetLibrettoStopInformation(SceneObject parent, IUsableAtBat atBat, StopInformationHelper.CauseType cause, bool isKnown = false) =>
        LibrettoOf(Build<StopAnimationController>("StopInformation", parent, StageState.Tactics, scene =>
        {
            var situation = atBat.AfterGameSituation;
            var bases = CurrentInning.ground;
            bool turn = situation.isPlayerTurn;
            // Batter and runners belong to the side at bat, so the runners are looked up as
            // opponents when it isn't the player's turn.
            var people = new StopAnimationController.Diamond(atBat.Batter.PlayerCharacter,
                Shown(bases.First(), !turn), Shown(bases.Second(), !turn), Shown(bases.Third(), !turn), atBat.Pitcher.PlayerCharacter);
            scene.SetCause(StopInformationHelper.TitleKeyOf(cause, atBat), Match.playerTeam.SchoolName);
            // An art is shown with its artist beside the diamond and skips all triggers below. If
            // no card is found for her, the stop is shown like any other.
            if (cause == StopInformationHelper.CauseType.TacticArt
                && Master.Character.Get(Match.LogicCore.TacticsArtsActiveCharacters.FirstOrDefault()) is { } artist)
            {
                scene.SetTacticArtCharacters(turn, people, artist);
                return;
            }
            scene.SetCharacters(turn, people);
            // A known reason skips the base triggers, but the active player is still marked below.
            if (isKnown) scene.SetTriggerDelay("Known");
            else switch (RunThatCounts(cause, situation))
            {
                case GameSituation.RunnerPosition.Second: scene.SetSecondTrigger(); break;
                case GameSituation.RunnerPosition.Third: scene.SetThirdTrigger(); break;
            }
            // Marks the girl of the player's side: the batter while her team bats, the pitcher
            // otherwise. The other one is switched off explicitly.
            if (!TellsOfOnePlayer(cause)) return;
            scene.SetActiveBatter(turn);
            scene.SetActivePitcher(!turn);
        }));

    /// <summary>
    /// For these causes a single player matters, so RunThatCounts names no runner and the batter or
    /// pitcher is marked instead.
    /// </summary>
    static bool TellsOfOnePlayer(StopInformationHelper.CauseType cause) => cause is StopInformationHelper.CauseType.Custom
        or StopInformationHelper.CauseType.Tired or StopInformationHelper.CauseType.HitHard or StopInformationHelper.CauseType.NextPitcher;

    /// <summary>
    /// The first arm has to stay ahead of the last, which would otherwise give these causes a
    /// runner. Apart from a tie, the runner furthest ahead counts: first and third gives Third, and
    /// a runner on first alone gives None.
    /// </summary>
    static GameSituation.RunnerPosition RunThatCounts(StopInformationHelper.CauseType cause, GameSituation situation) => cause switch
    {
        _ when TellsOfOnePlayer(cause) => GameSituation.RunnerPosition.None,
        StopInformationHelper.CauseType.Tie => situation.GetReturnToTieRunnerPosition(situation.PointDiff, isTargetOnlyScoringPosition: true),
        _ => situation.baseSituation.IsThird ? GameSituation.RunnerPosition.Third
            : situation.baseSituation.IsSecond ? GameSituation.RunnerPosition.Second : GameSituation.RunnerPosition.None,
    };

    public static Libretto GetLibrettoTideBreak(TideBreaker breaker, SceneObject parent, bool own = true) =>
        LibrettoOf(Build<TideBreakAnimationController>(own ? "TideBreak" : "RivalTideBreak", parent, StageState.TideBreak,
            scene => scene.SetTideBreak(breaker)));

    /// A pick-off throw by the player's pitcher.
    public static Libretto GetPickOffThrow(IUsableAtBat atBat, SceneObject parent, bool safe) =>
        LibrettoOf(Build<PickOffThrowAnimationController>("PickOffThrow", parent, StageState.PickOffThrow, scene =>
        {
            // The first baseman is listed twice, so the scene receives three entries. The throwing
            // hands are read by index before the gaps are dropped, because a missing pitcher would
            // move the others forward.
            ICharacter?[] players = [atBat.Pitcher.PlayerCharacter, Defender(Position.Index.First), Defender(Position.Index.First)];
            scene.SetDominant(ThrowsLeft(players[0]), ThrowsLeft(players[1]));
            scene.SetPlayerCharacters(players.OfType<ICharacter>());
            // After a safe return the runner is still on first base. After an out she is taken
            // from the at-bat instead of the base.
            scene.SetSameEnemyCharacter(Rival(safe ? CurrentInning.ground.First()?.id : atBat.BaseStealRunnerId()));
            // The tag scene follows when the throw got the runner and that out ended the half.
            scene.SetSafe(safe);
        }), safe || !atBat.IsEndOffense() ? null : GetTagStage(atBat, parent));

    /// <summary>
    /// A missing player or skin counts as not left-handed, since null doesn't equal LeftHand.
    /// </summary>
    static bool ThrowsLeft(ICharacter? player) => player?.SkinCharacter?.throwingHand == LeftHand;
}
