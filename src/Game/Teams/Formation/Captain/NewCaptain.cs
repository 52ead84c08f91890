using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene.OrderFormation.UI;

static class NewCaptain
{
    extension(LineUpDraft draft)
    {
        /// Announces a change of the captain with the reason. Null if it is the same girl, even with a different card.
        public string? NewCaptainSince(ulong captainId)
        {
            var (leader, former) = (Player.Character.GetCharacterById(draft.EditingCaptainId), Player.Character.GetCharacterById(captainId));
            if (leader == null || leader.CharacterProfileId == former?.CharacterProfileId) return null;
            string reason = Captaincy.Returned(draft.EditingOrder) == leader.id ? "LineUpCaptainBack"
                : former == null || draft.EditingOrder.Exists(cell => cell.Character?.CharacterProfileId == former.CharacterProfileId) ? "LineUpNewCaptain"
                : "LineUpCaptainLeft";
            return Localize.I.Format(reason, leader.ProfileMaster?.firstName, former?.ProfileMaster?.firstName);
        }
    }
}
