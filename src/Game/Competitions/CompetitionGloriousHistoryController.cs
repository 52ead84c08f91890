/*
 * Tells a champion's story in pages. SetGloriousData fills the school name and the cards, builds
 * the texts with MessagesOf and starts the coroutine Tell, which shows them one after another and
 * raises OnEnd after the last. The button only sets the flag turned, which Tell polls each frame
 * and resets for each page.
 */
using System.Collections;
using Quorvin.Card;

namespace Quorvin.Scene.Competition;

/// Shows the champion's way from the entry to the title, page by page, with the nine who began. A tap turns the page.
public sealed class CompetitionGloriousHistoryController : Component
{
    const float ReadingTime = 6, FadeTime = 0.4f;

    bool turned;

    [Layout] readonly Text message = null!, schoolName = null!;
    [Layout] readonly List<NormalSituationCard> cardList = [];
    [Layout] readonly Button nextButton = null!;

    public event Action? OnEnd;

    protected override void OnCreated() => nextButton.OnOneClick(() => turned = true);

    public void SetGloriousData(CompetitionGloriousHistory gloriousData)
    {
        schoolName.Value = gloriousData.SchoolNameCompletion();
        for (int i = 0; i < cardList.Count; i++)
        {
            // If there are fewer members than cards, the default id is looked up. A card whose id
            // has no character is hidden.
            var card = Master.Character.Get(gloriousData.StartingMemberCharacterIds.ElementAtOrDefault(i));
            cardList[i].Object.Active = card != null;
            if (card == null) continue;
            cardList[i].SetCardData(new NormalCardParam(card));
            cardList[i].Rect.Pop(i);
        }
        Run(Tell(MessagesOf(gloriousData)));
    }

    /// Leaves out unknown facts.
    public static List<string> MessagesOf(CompetitionGloriousHistory data)
    {
        // The entry and the record at the end are always told, and each of the three stages adds a
        // page only if its last won match and that opponent are known. The story therefore has two
        // to five pages.
        List<string> messages = [Localize.I.Format("CompetitionStoryEntry", data.EntryTime)];
        if (data.LastLocalWonMatch is { OpponentUser: { } local } first)
            messages.Add(Localize.I.Format("CompetitionStoryLocal", first.MatchTime, local.SchoolNameCompletion(), data.Local?.title, data.LocalUserNum));
        if (data.LastAreaWonMatch is { OpponentUser: { } area } second)
            messages.Add(Localize.I.Format("CompetitionStoryArea", second.MatchTime, area.Local?.title, area.SchoolNameCompletion()));
        if (data.LastNationalWonMatch is { OpponentUser: { } last } third)
            messages.Add(Localize.I.Format("CompetitionStoryNational", third.MatchTime, last.Local?.title, last.SchoolNameCompletion(), data.AllUserNum));
        messages.Add(Localize.I.Format("CompetitionStoryRecord", data.SchoolNameCompletion(), data.HomeMatchCount, data.HomeMatchWinCount,
            data.HomeMatchLoseCount, data.HomeMatchThousandthsWon));
        return messages;
    }

    IEnumerator Tell(List<string> messages)
    {
        var group = message.Object.GetOrAdd<Group>();
        // A tap during the fade-out doesn't skip the next page, because turned is reset when that
        // page begins.
        foreach (string words in messages)
        {
            (message.Value, group.Alpha, turned) = (words, 0, false);
            // Not waited for, so the fade-in is part of the reading time: it takes 0.4 of the 6,
            // and a tap can end the page during it.
            group.FadeTo(1, FadeTime);
            for (float shown = 0; shown < ReadingTime && !turned; shown += World.Delta) yield return null;
            yield return group.FadeTo(0, FadeTime);
        }
        OnEnd?.Invoke();
    }
}
