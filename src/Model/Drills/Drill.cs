namespace Quorvin.Model;

/// The drill of a field, with its members. A drill that hasn't started counts as finished, so check <see cref="Started"/> first.
public class Drill
{
    public int drillId; // the drill that the field currently offers
    public long startedAt; // Unix seconds; 0 while nobody practices
    public List<ulong> userCharacterIds = [];
    public int buddyPrimaryProfileId; // two girls who practice as a pair; 0 for none
    public int buddySecondaryProfileId;

    List<int>? displayProfileIds;

    public Master.Drill? DrillMaster => Manager.Master.Drill.Get(drillId);
    public bool Started => startedAt > 0;

    /// It can be ended.
    public bool Finished => Elapsed > Required;

    /// Continuing would bring no further gain.
    public bool Completed => Elapsed > Longest;

    public TimeSpan RemainTime => Finished ? TimeSpan.Zero : Required - Elapsed;
    public TimeSpan RemainCompleteTime => Completed ? TimeSpan.Zero : Longest - Elapsed;

    public List<Character> DrillCharacters =>
        Started ? [.. Player.Character.GetCharacterByIdKeepOrder(userCharacterIds).OfType<Character>()] : [];

    /// The profile ids of the pair, or empty.
    public List<int> BuddyProfileIds => buddyPrimaryProfileId > 0 ? [buddyPrimaryProfileId, buddySecondaryProfileId] : [];

    TimeSpan Elapsed => TimeSpan.FromSeconds(TimeManager.ClientTimeStamp - startedAt);
    static TimeSpan Required => TimeSpan.FromSeconds(SharedConstants.I.drill.period.drill);
    static TimeSpan Longest => TimeSpan.FromSeconds(SharedConstants.I.drill.period.complete);

    /// The two girls in the animation: the pair, or two random ones. They stay the same until <paramref name="reset"/>.
    public List<int> GetDisplayProfileId(bool reset)
    {
        if (!reset && displayProfileIds != null) return displayProfileIds;
        return displayProfileIds = BuddyProfileIds is { Count: > 0 } pair
            ? pair
            : [.. userCharacterIds.OrderBy(_ => World.Current.Random.Next()).Select(Player.Character.GetCharacterById).OfType<Character>()
                .Take(2).Select(character => character.CharacterProfileId).Order()];
    }

    public List<Character> GetDisplayCharacter(bool reset)
    {
        var shown = GetDisplayProfileId(reset);
        return DrillCharacters.FindAll(character => shown.Contains(character.CharacterProfileId));
    }

    public void StartDrill(long startedTime, List<ulong> characterIds, List<int>? buddyProfileIds)
    {
        if (Started)
        {
            Log.Error("The drill has begun already");
            return;
        }
        startedAt = startedTime;
        userCharacterIds = [.. characterIds];
        if (buddyProfileIds is [var primary, ..]) (buddyPrimaryProfileId, buddySecondaryProfileId) = (primary, buddyProfileIds[^1]);
        displayProfileIds = null;
    }

    /// Called when the field has a new drill to offer.
    public void FinishDrill(int newDrillId)
    {
        CancelDrill();
        drillId = newDrillId;
    }

    public void CancelDrill()
    {
        startedAt = 0;
        userCharacterIds = [];
        (buddyPrimaryProfileId, buddySecondaryProfileId) = (0, 0);
        displayProfileIds = null;
    }
}
