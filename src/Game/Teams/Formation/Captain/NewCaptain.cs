using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene.OrderFormation.UI;

static class NewCaptain
{
    extension(LineUpDraft draft)
    {
        /// Who leads the team now, and why. Null as long as it's the same girl, be it with another of her cards.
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
