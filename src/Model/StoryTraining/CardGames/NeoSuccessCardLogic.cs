/*
 * Drives one card game by calling functions in the Lua scripts, which hold its state. The
 * constructor loads the game; after that, StartSection, UseHand and Buy change it and then replace
 * ElapsedState, so callers can read the effects of that command. Most properties call a script
 * function on each access, and CardReader converts the cards and partners they return. Hand
 * positions start at 0 here and are shifted for the scripts, but shop indices already start at 1.
 */
using Quorvin.Lua;
using Quorvin.Model;
using Quorvin.Model.Master;
using Quorvin.Scripting;

namespace Quorvin.SuccessCardGame;

/// The state of a running card game in the scripts. Every access reads the current state.
public sealed class NeoSuccessCardLogic
{
    readonly CardScripts scripts;
    readonly CardReader reader;
    /// <summary>
    /// Numbers of slots, which fix the length of the card lists even when slots are empty.
    /// </summary>
    readonly int handLimit, nextCardLimit;

    public NeoSuccessCardLogic(CardScripts scripts, SuccessCardInitialData data, SuccessCardDealer.DealerHistoryItem[]? dealerHistory)
    {
        (this.scripts, reader) = (scripts, new(data));
        // This must come first: it loads the rules and starts the game, on which the limits, the
        // shop and the elapsed state below depend. A null version means the scripts' own version.
        scripts.LoadGame(data.responseText, dealerHistory, data.Version);
        (handLimit, nextCardLimit) = (scripts.Globals.Int("HAND_LIMIT"), scripts.Globals.Int("NEXT_CARD_LIMIT"));
        ShopLineup = new(Table("Shop"));
        RefreshElapsedState();
    }

    /// <summary>
    /// Set by the constructor through RefreshElapsedState. Keep a reference to compare steps,
    /// because the next command puts a new object here.
    /// </summary>
    public SuccessCardLogicElapsedState ElapsedState { get; private set; } = null!;
    public NeoSuccessCardGameShop ShopLineup { get; }

    /// The action didn't take a day, so the day stays the same.
    public bool ExtraTurn => Is("ExtraTurn");

    public bool IsSpecialPracticeMode => Is("IsSpecialPracticeMode");
    public bool IsGameFinish => Is("IsGameFinish");
    public bool IsSectionFinish => Is("IsSectionFinish");
    public bool Buyable => Is("Buyable");
    public bool BuyableProductExsit => Is("BuyableProductExsit");

    public int StoryId => Number("StoryId");
    public int Month => Number("Month");
    public int MonthId => Number("MonthId");
    public int Turn => Number("Turn");
    public int DeckRemainCount => Number("DeckRemainCount");
    public int UsedCardCount => Number("UsedCardCount");

    /// <summary>
    /// The scripts give only the id; an id without a row in the master table gives an empty
    /// section.
    /// </summary>
    public SuccessSection Section => Manager.Master.SuccessSection.Get(Table("Section").Int("id")) ?? new();
    public SuccessLandmark? Landmark => Table("Section").Find("landmark") is { } landmark ? new(landmark) : null;

    public List<ISpecialPractice> PracticePartners => reader.Partners(Table("TrainingGround")["currentPartners"]) ?? [];
    /// <summary>
    /// CurrentMode is only asked for during a special practice; otherwise this is null.
    /// </summary>
    public ISpecialPractice? SuccessSpecialPracticePartner => IsSpecialPracticeMode ? reader.Practice(scripts.Call("CurrentMode")) : null;

    public SuccessCardScore Score => SuccessCardScore.Of(Table("Score"));
    public SuccessBondsEvidence BondsEvidence => SuccessBondsEvidence.Of(Table("BondsEvidence"));

    /// <summary>
    /// Position in the list is the position to pass to UseHand. With three slots and the second one
    /// empty, the list is card, null, card.
    /// </summary>
    public List<ISuccessPlanningCard?> GetHand() => reader.Cards(scripts.Call("Hand"), handLimit)!;
    public List<ISuccessPlanningCard?> ViewNextCard() => reader.Cards(scripts.Call("ViewNextCard"), nextCardLimit)!;

    /// Whether these cards can be selected together.
    public bool CheckSelectableCondition(IEnumerable<int> cards) => scripts.Call("CheckSelectableCondition", CardScripts.Positions(cards)).Boolean;

    /// Whether these cards can be played.
    public bool CheckCombinationCondition(IEnumerable<int> cards) => scripts.Call("CheckCondition", CardScripts.Positions(cards)).Boolean;

    /// The next episode for a completed special practice; 0 when there is none.
    public int ReceiveClearedSpecialPractice() => Number("ReceiveClearedSpecialPractice");

    public void StartSection()
    {
        scripts.Call("StartSection");
        RefreshElapsedState();
    }

    public void UseHand(IEnumerable<int> cards)
    {
        // Positions 0 and 2 reach the scripts as 1 and 3.
        scripts.Call("UseHand", CardScripts.Positions(cards));
        RefreshElapsedState();
    }

    public bool Buy(int index)
    {
        // A refusal leaves the product unmarked and ElapsedState as it was.
        if (!scripts.Call("Buy", index).Boolean) return false;
        ShopLineup.Purchase(index);
        RefreshElapsedState();
        return true;
    }

    /// <summary>
    /// Returns the scripts' answer and leaves ElapsedState unchanged, as do GameFinish, AddPoint
    /// and AddBondsEvidence.
    /// </summary>
    public bool Match() => scripts.Call("Match", LuaValue.Nil).Boolean;

    public void GameFinish() => scripts.Call("GameFinish");

    public void AddPoint(SuccessCardScore points) => scripts.Call("AddScore", Points(points.Power, points.Speed, points.Technique));

    public void AddBondsEvidence(SuccessBondsEvidence evidence) => scripts.Call("AddBondsEvidence", Points(evidence.Power, evidence.Speed, evidence.Technique));

    public void RefreshElapsedState() => ElapsedState = new(scripts.Globals.Child("elapsedState"), reader, handLimit);

    /// <summary>
    /// The scripts build the table themselves, for points and evidence alike. The order is power,
    /// speed, technique.
    /// </summary>
    LuaValue Points(int power, int speed, int technique) => scripts.Call("GetScoreModel", power, speed, technique);

    bool Is(string function) => scripts.Call(function).Boolean;
    int Number(string function) => (int)scripts.Call(function).Number;
    /// <summary>
    /// Throws with the function's name when the result isn't a table, so the error shows which call
    /// failed.
    /// </summary>
    LuaObject Table(string function) => LuaObject.Of(scripts.Call(function)) ?? throw new InvalidOperationException($"The card game gave no {function}");
}
