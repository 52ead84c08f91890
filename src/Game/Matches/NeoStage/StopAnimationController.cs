/*
 * Fills one diamond layout for a stop, then leaves playing and removal to the inherited Play.
 * SetCharacters dresses the batter, the runners and the pitcher from a Diamond.
 * SetTacticArtCharacters searches the same Diamond for the card's girl and dresses her place
 * again, so it has to come after SetCharacters. Triggers set beforehand wait until the scene is
 * active.
 */
namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.GUI;
using Quorvin.Match.Game.Play;
using Quorvin.Model;
using Data = Quorvin.Match.Game.Sequence.Data;

/// Shows why the match stops, with everybody who matters now on a small diamond. One layout serves all reasons.
public sealed class StopAnimationController : StageSetAnimationController
{
    static readonly FigureMotion Batting = new("bat", "helmet"), Leading = new("lead", "helmet"), Pitching = new("pitch-1", "cap");

    [Layout] readonly Text title = null!, schoolName = null!, tacticArtCharacterName = null!;
    [Layout] readonly DressedFigure batter = null!, firstRunner = null!, secondRunner = null!, thirdRunner = null!,
        pitcher = null!, catcher = null!, fielder = null!, bench = null!;

    /// Any press ends the scene, and still reaches its target.
    protected override void OnFrame()
    {
        // Skip only has an effect if the layout allows skipping.
        if (World.Pointer.Down) Skip();
    }

    public void SetCause(string titleKey, string school) =>
        (title.Key, schoolName.Value) = (titleKey, Localize.I.Format("MatchStopInformationSchoolName", school));

    public void SetCharacters(bool isPlayerTurn, Diamond people)
    {
        Show(batter, people.Batter, isPlayerTurn, Batting);
        Show(firstRunner, people.First, isPlayerTurn, Leading);
        Show(secondRunner, people.Second, isPlayerTurn, Leading);
        Show(thirdRunner, people.Third, isPlayerTurn, Leading);
        // The flag is inverted because the pitcher belongs to the side that isn't at bat.
        Show(pitcher, people.Pitcher, !isPlayerTurn, Pitching);
    }

    /// Shows only the girl whose art can be used, at her position.
    public void SetTacticArtCharacters(bool isPlayerTurn, Diamond people, Model.Master.Character card)
    {
        var place = isPlayerTurn ? PlaceAtBat(people, card.id) : PlaceInField(people, card.id);
        // Runners and the bench don't turn, as in Show. The card's own uniform choice is replaced
        // by the home one.
        place.SetCard(card, Uniform.Home, turns: place == batter || place == pitcher || place == catcher || place == fielder);
        string name = Master.CharacterProfile.Get(card.characterProfileId)?.MatchName ?? "";
        tacticArtCharacterName.Value = Localize.I.Format("MatchStopConditionTacticArtCharacterName", name);
        // SetCharacters doesn't touch this label, so only an art makes it active here.
        tacticArtCharacterName.Object.Active = true;
    }

    /// <summary>
    /// Compares card ids from the batter to third base, and the first match wins. An empty base
    /// gives null, which equals no id, so a girl who is neither batting nor on base goes to the
    /// bench.
    /// </summary>
    DressedFigure PlaceAtBat(Diamond people, int id) =>
        people.Batter?.CharacterId == id ? batter
        : people.First?.CharacterId == id ? firstRunner
        : people.Second?.CharacterId == id ? secondRunner
        : people.Third?.CharacterId == id ? thirdRunner
        : bench;

    /// <summary>
    /// The pitcher comes from the Diamond, but the Diamond has no other fielders, so their
    /// positions are looked up in the running sequence. First base to right field share one figure:
    /// a shortstop and a left fielder both appear as the fielder.
    /// </summary>
    DressedFigure PlaceInField(Diamond people, int id)
    {
        if (people.Pitcher?.CharacterId == id) return pitcher;
        return Data.defensePositions.FirstOrDefault(position => Context.Sequence?.Data.GetCurrentDefensePlayerBase(position)?.characterId == id) switch
        {
            Position.Index.Catcher => catcher,
            >= Position.Index.First and <= Position.Index.Right => fielder,
            _ => bench,
        };
    }

    /// Highlights the run that counts.
    public void SetSecondTrigger() => SetTriggerDelay("Second");
    public void SetThirdTrigger() => SetTriggerDelay("Third");

    public void SetActivePitcher(bool active) => pitcher.Object.Active = active;
    public void SetActiveBatter(bool active) => batter.Object.Active = active;

    static void Show(DressedFigure place, ICharacter? somebody, bool isOwn, FigureMotion motion)
    {
        place.Motion = motion;
        place.SetPlayer(somebody, isOwn, turns: motion != Leading);
    }

    /// The batter, the runners and the pitcher.
    public sealed record Diamond(ICharacter? Batter, ICharacter? First, ICharacter? Second, ICharacter? Third, ICharacter? Pitcher);
}
