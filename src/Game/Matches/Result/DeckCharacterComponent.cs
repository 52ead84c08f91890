namespace Quorvin.Scene.MatchResult;

/// Everybody in the line-up has learnt from the match, and the player's partner trusts him more.
public sealed class DeckCharacterComponent : Component
{
    [Layout] readonly Text textRewardExperience = null!;
    [Layout] readonly DeckCharacter[] starters = [], bench = [];

    // A partner who is not in the line-up has a place of her own.
    [Layout] readonly SceneObject partner = null!;
    [Layout] readonly RoundSdFace partnerFace = null!;
    [Layout] readonly TrustPointUp partnerTrust = null!;

    int trustProfileId, trustUpValue, moving;

    /// Nothing is left to wait for.
    public bool IsTrustPointUpDone => moving == 0;

    public void ShowDeckMember(bool shown) => Object.Active = shown;

    public void SetTrustValue(int profileId, int upValue) => (trustProfileId, trustUpValue) = (profileId, upValue);

    public void InitializeDeckMember(int experienceGained, Team? team)
    {
        textRewardExperience.Value = $"+{experienceGained:N0}";
        var (starting, waiting) = (team?.GetStartingMembers() ?? [], team?.GetBenchMembers() ?? []);
        var trusted = trustUpValue > 0 ? starting.Concat(waiting).FirstOrDefault(member => member.Character?.CharacterProfileId == trustProfileId) : null;
        partner.Active = trustUpValue > 0 && trusted == null;
        if (partner.Active) partnerFace.Load(trustProfileId, 1);
        Fill(starters, starting);
        Fill(bench, waiting);

        void Fill(DeckCharacter[] places, List<TeamCharacter> members)
        {
            for (int i = 0; i < places.Length; i++)
            {
                var (place, member) = (places[i], members.ElementAtOrDefault(i));
                place.Set(member?.Character, experienceGained, member == trusted && member != null ? () => place.ShowTrust(trustUpValue, Finish) : Finish);
            }
        }
    }

    public void PlayLevelupAnimation()
    {
        var members = starters.Concat(bench).Where(member => member.IsSomebody).ToArray();
        moving = members.Length + (partner.Active ? 1 : 0);
        if (partner.Active) partnerTrust.SetData(trustUpValue, Finish);
        foreach (var member in members) member.PlayAnimation();
    }

    /// Shows at once how it all ends.
    public void Complete()
    {
        partnerTrust.Complete();
        foreach (var member in starters.Concat(bench)) member.Complete();
    }

    void Finish() => moving--;
}
