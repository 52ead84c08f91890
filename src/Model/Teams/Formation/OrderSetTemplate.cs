using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Scene.OrderFormation.Data;

/// A line-up that is saved on this device, with a name.
public sealed class OrderSetTemplate
{
    public List<TeamCharacter> characters = [];
    public ulong captainId;
    public string orderSetTitle = "";

    /// No line-up is saved here.
    public bool IsEmpty => !characters.Exists(cell => !cell.IsBenchMember);

    /// Some girls have become incompatible, and would have to be removed.
    public bool UrConstraintIsApplied => MyOrder.GetCannotCoexistCharacters(characters).Count > 0;

    /// The line-up as far as it can still be used with this bench: missing girls, and those who can't play in their
    /// positions any more, leave empty places. The text may be damaged, or from another school.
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

    /// False when the disk refuses it. Then the slot is unchanged.
    public bool Store(string key)
    {
        string before = PrefUtil.GetString(key);
        PrefUtil.SetString(key, GameJson.Write(this));
        if (PrefUtil.Save()) return true;
        PrefUtil.SetString(key, before);
        return false;
    }

    /// Changes only the name.
    public static bool Rename(string key, string title)
    {
        var slot = Read(key);
        slot.orderSetTitle = title;
        return slot.Store(key);
    }

    static OrderSetTemplate Read(string key) => GameJson.ReadStored<OrderSetTemplate>(key, PrefUtil.GetString(key));
}
