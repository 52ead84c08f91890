/*
 * Sets up the "rules" job, which loads the packed content once and hands it to the checks one
 * after another. The content must therefore be packed before the job's work runs. The checks read
 * packed tables, but a fault has to point to a source file, so the helpers at the end search the
 * sources for the row or text in question. Checks of offers and missions are here too.
 */
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Quorvin.LocalServer;
using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.Pack;

/// Rules that involve several tables. They check the packed files that the game and its server read.
sealed partial class RuleCheck(SourceFiles sources, string output)
{
    const string Scouting = "server/gachas.json", Shop = "server/shop.json";

    /// <summary>
    /// Without the table of schools there is no job. The sources listed here decide when it is
    /// repeated, so a file that a check newly depends on has to be added.
    /// </summary>
    public IEnumerable<Job> Jobs() => !sources.Has("server/schools.csv") ? [] :
    [
        new("rules",
            [.. sources.Below("master"), .. sources.Below("server"), .. sources.Below(Maps), .. sources.Below(Town), .. sources.Below(Boards),
                .. sources.Below("match"), TacticMoments, TacticIcons, TacticWords, EventWords, Notices, .. sources.Below(BannerPictures)], faults =>
        {
            // The rules are checked on the Japanese content alone.
            var content = new GameContent(output, Language.Japanese.Code);
            CheckCards(content, faults);
            CheckClub(content, faults);
            CheckSchools(content, faults);
            CheckStairs(content, faults);
            CheckMaps(content, faults);
            CheckTactics(content, faults);
            CheckTacticCards(content, faults);
            CheckEvents(content, faults);
            CheckOffers(content, faults);
            CheckMissions(content, faults);
            CheckTraining(content, faults);
            CheckTown(content, faults);
        }),
    ];

    void CheckOffers(GameContent content, Faults faults)
    {
        CheckScouting(content, faults);
        // Both sides are sorted before the comparison, so order doesn't matter but amounts and
        // repetitions do. A product without rows gives an empty sequence, which only matches empty
        // contents.
        var shown = content.Table<ShopProductContent>().ToLookup(row => row.productId, row => (row.giftableType, row.giftableId, row.amount));
        foreach (var product in Record(Shop)["shopProducts"]!.AsArray())
            if (!shown[(int)product!["id"]!].Order()
                .SequenceEqual(product["contents"]!.AsArray()
                    .Select(thing => ((string)thing!["giftableType"]!, (int)thing["giftableId"]!, (int)thing["amount"]!)).Order()))
                faults.Add(Shop, LineOf(Shop, $"\"id\": {product["id"]},"), $"ShopProductContent has other things for {product["id"]}");
    }

    void CheckMissions(GameContent content, Faults faults)
    {
        // A mission counts as paid with either a final or an intermediate reward.
        HashSet<int> paid = [.. content.Table<MissionReward>().Select(row => row.missionId),
            .. content.Table<MissionIntermediateReward>().Select(row => row.missionId)];
        foreach (var mission in content.Table<Model.Master.Mission>())
        {
            if (MissionRules.TypeOf(mission) == MissionType.Unknown) Fault<Model.Master.Mission>(mission.id, $"nobody counts '{mission.type}'", faults);
            if (!paid.Contains(mission.id)) Fault<Model.Master.Mission>(mission.id, "MissionReward has nothing for it", faults);
        }
    }

    /// <summary>
    /// Finds whole words only: 12 isn't found in 112 or in 12_a. The word becomes part of the
    /// pattern, so it has to consist of letters, digits and underscores.
    /// </summary>
    bool Has(string path, string word) => Regex.IsMatch(sources.Text(path), $@"\b{word}\b");

    JsonNode Record(string path) => JsonNode.Parse(sources.Text(path))!;

    int LineOf(string path, string text) => SourceFiles.LineOf(sources.Text(path), text);

    /// <summary>
    /// Finds the line by reading the source table again and comparing its first column, which has
    /// to be the id. First throws if no row has it, so the id must come from the source. Mistakes
    /// found while reading go into a new Faults that is dropped, so they aren't reported from here.
    /// </summary>
    void Fault<T>(int id, string what, Faults faults) where T : MasterRecord
    {
        string path = MasterTableFile.PathOf(typeof(T));
        faults.Add(path, new Table(sources, path, new()).Rows.First(row => row.Fields[0] == $"{id}").Line, what);
    }
}
