using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Scene.OrderFormation.Data;

/// A line-up that the player keeps on her device, with a name.
public sealed class OrderSetTemplate
{
    public List<TeamCharacter> characters = [];
    public ulong captainId;
    public string orderSetTitle = "";

    /// Nobody has stored a line-up here.
    public bool IsEmpty => !characters.Exists(cell => !cell.IsBenchMember);

    /// Somebody would have to leave before it can be played.
    public bool UrConstraintIsApplied => MyOrder.GetCannotCoexistCharacters(characters).Count > 0;

    /// As it can still be played on this bench: those who have gone, or can't stand where they stood, leave their places empty.
    /// The text may be damaged or come from another school.
    public static OrderSetTemplate Load(string key, LineUpDraft draft)
    {
        var slot = Read(key);
        if (slot.IsEmpty) return slot;
        var kept = new List<Character>();
        slot.characters = slot.characters.Completed().Copies();
        foreach (var cell in slot.characters)
            if (cell.Character is { } girl && draft.IsAvailableBench(cell.battingOrder) && cell.IsOpenTo(girl)
                && !kept.Exists(other => other.CharacterMaster is { } card && girl.CharacterMaster?.IsSameGroup(card) == true)) kept.Add(girl);
            else (cell.id, cell.pitcherTurn) = (0, 0);
        slot.captainId = LineUpRules.CaptainOf(slot.characters, slot.captainId);
        return slot;
    }

    /// False when the disk doesn't take it. Then the slot is as it was.
    public bool Store(string key)
    {
        string before = PrefUtil.GetString(key);
        PrefUtil.SetString(key, GameJson.Write(this));
        if (PrefUtil.Save()) return true;
        PrefUtil.SetString(key, before);
        return false;
    }

    /// Leaves the line-up as it is stored.
    public static bool Rename(string key, string title)
    {
        var slot = Read(key);
        slot.orderSetTitle = title;
        return slot.Store(key);
    }

    static OrderSetTemplate Read(string key) => GameJson.ReadStored<OrderSetTemplate>(key, PrefUtil.GetString(key));
}
