/*
 * Shows the trust detail scene of one character with prepared progress, after marking two tips as
 * displayed.
 */
using Quorvin.Manager;
using Quorvin.Scene;
using Quorvin.Tutorial;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// A girl's trust board, half completed.
static class TrustRoad
{
    public static void Enter(int profileId)
    {
        Endings.Begin();
        TutorialData.SetTipsDisplayed([TutorialTipsType.CharacterTrust, TutorialTipsType.TrustSupporter], true);
        Player.CharacterProfiles.Set(new()
        {
            characterProfiles =
            [
                new()
                {
                    // Node ids are the profile id followed by a digit, so profile 12 opens nodes
                    // 121 and 122. Just the first node names a supporting card in userCharacterId.
                    characterProfileId = profileId, trustRank = 2, trustLevel = 3, trustPoint = 180, characterSkillPoint = 3,
                    trustNodes = [new() { trustNodeId = profileId * 10 + 1, isOpen = true, userCharacterId = 1 },
                        new() { trustNodeId = profileId * 10 + 2, isOpen = true }],
                },
            ],
        });
        CharacterTrustDetailScene.ChangeScene(new(profileId));
    }
}
