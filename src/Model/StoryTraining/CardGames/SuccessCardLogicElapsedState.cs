/*
 * Reads the scripts' elapsedState table once, when it is constructed, into a sequence of hands,
 * scores and partners. NeoSuccessCardLogic makes a new one after each command that changes the
 * hand or the shop. A list or card is null when the scripts recorded nothing for that step,
 * whereas a missing score or evidence becomes the default value. All card lists keep their empty
 * slots as null, except BombExplosion, which drops them and so loses the slot positions.
 */
using Quorvin.Model;
using Quorvin.Scripting;

namespace Quorvin.SuccessCardGame;

/// The effects of the last command, step by step, for the animations.
public sealed class SuccessCardLogicElapsedState(LuaObject state, CardReader reader, int handLimit)
{
    /// <summary>
    /// Null means that no hand was recorded; a recorded hand has handLimit entries.
    /// </summary>
    public List<ISuccessPlanningCard?>? OriginHand { get; } = reader.Cards(state["originHand"], handLimit);
    public List<ISuccessPlanningCard?>? HandBeforeReset { get; } = reader.Cards(state["handBeforeReset"], handLimit);

    /// Homework that wasn't completed in time.
    public List<ISuccessPlanningCard>? BombExplosion { get; } = reader.Cards(state["bombExplosion"], handLimit)?.OfType<ISuccessPlanningCard>().ToList();

    public ISuccessPlanningCard? AdditionalCard { get; } = state.Find("additionalCard") is { } card ? reader.Card(card) : null;

    /// <summary>
    /// A score that wasn't recorded can't be told from one without points.
    /// </summary>
    public SuccessCardScore OriginScore { get; } = Score(state, "originScore");
    public SuccessCardScore ScoreAfterUseHand { get; } = Score(state, "scoreAfterUseHand");
    public SuccessBondsEvidence EvidenceAfterUseHand { get; } =
        state.Find("evidenceAfterUseHand") is { } evidence ? SuccessBondsEvidence.Of(evidence) : default;
    public SuccessCardScore ScoreAfterBomb { get; } = Score(state, "scoreAfterBomb");

    /// <summary>
    /// Together with the next two lists, this shows the partners before the hand is used, after it,
    /// and after the homework.
    /// </summary>
    public List<ISpecialPractice>? OriginPractices { get; } = reader.Partners(state["originPractices"]);
    public List<ISpecialPractice>? PracticesAfterUseHand { get; } = reader.Partners(state["practicesAfterUseHand"]);
    public List<ISpecialPractice>? PracticesAfterBomb { get; } = reader.Partners(state["practicesAfterBomb"]);

    /// <summary>
    /// Null when the command involved no special practice.
    /// </summary>
    public ISpecialPractice? SpecialPractice { get; } = reader.Practice(state["specialPractice"]);
    public bool SpecialPracticeStarted { get; } = state.Bool("specialPracticeStarted");
    public bool SpecialPracticeFinished { get; } = state.Bool("specialPracticeFinished");

    public bool DeckReset { get; } = state.Bool("deckReset");
    public bool HandReset { get; } = state.Bool("handReset");
    public int UsedDeckCountWhenDeckReset { get; } = state.Int("usedDeckCountWhenDeckReset");

    /// <summary>
    /// One entry for each recorded moment, named by its timing. The top cards are padded with null
    /// up to handLimit, so a nearly empty deck still gives a full-length list.
    /// </summary>
    public List<DeckState> DeckStates { get; } = state.List("deckStates",
        deck => new DeckState(deck.Get<string>("timing"), reader.Cards(deck["top"], handLimit), deck.Int("remainCount"), deck.Int("usedCardCount")));
    /// <summary>
    /// Data stays a script object because its fields are read by name; it is null if the action has
    /// none.
    /// </summary>
    public List<LandmarkState> LandmarkStates { get; } = state.List("landmarkStates",
        mark => new LandmarkState(mark.Get<string>("timing"), mark.Get<string>("command"), mark.Find("data")));

    static SuccessCardScore Score(LuaObject state, string key) => state.Find(key) is { } points ? SuccessCardScore.Of(points) : default;

    /// The deck at a certain moment of the day.
    public sealed record DeckState(string? Timing, List<ISuccessPlanningCard?>? Top, int RemainCount, int UsedCardCount);

    /// The actions of the landmark at a certain moment of the day.
    public sealed record LandmarkState(string? Timing, string? Command, LuaObject? Data);
}
