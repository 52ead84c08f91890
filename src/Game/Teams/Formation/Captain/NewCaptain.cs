using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene.OrderFormation.UI;

static class NewCaptain
{
    extension(LineUpDraft draft)
    {
        /// Who leads the team now. Null as long as it's the same girl, be it with another of her cards.
        public string? NewCaptainSince(ulong captainId) => Player.Character.GetCharacterById(draft.EditingCaptainId) is { } leader
            && leader.CharacterProfileId != Player.Character.GetCharacterById(captainId)?.CharacterProfileId
            ? Localize.I.Format("LineUpNewCaptain", leader.ProfileMaster?.FullName) : null;
    }
}
