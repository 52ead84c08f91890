/*
 * Lists the requests that move an account to another device, link it, delete it or redeem a serial
 * code, with the body and the result expected of them. TransferRows is joined into Rows and run by
 * Of like the other lists. The helpers above it prepare the user id that some paths contain, and
 * Settings supplies a body that can't be written down as a constant.
 */
using Quorvin.Migration;
using Quorvin.Model;

namespace Quorvin.Endpoints;

public partial class EndpointTests
{
    /// <summary>
    /// The id becomes the end of paths such as /zell/links/12. It is set inside the task function,
    /// which Of calls after opening the school and after given.
    /// </summary>
    static void BeUser12() => AuthUtil.SetUserId("12");

    /// <summary>
    /// The declared return type matters: Named takes the row's name from it, here LinksTask and
    /// "LinksTask 2".
    /// </summary>
    static LinksTask ShowLink()
    {
        BeUser12();
        return new(LinksTask.Mode.Show);
    }

    static PreLinksTask ShowOwnSchool()
    {
        BeUser12();
        return new(PreLinksTask.Mode.Show);
    }

    /// <summary>
    /// The two rows with ShowLink belong together: an olg_id of "z9" is stored, while an empty one
    /// must leave the "z9" stored by given as it is. The serial row starts with an empty item list,
    /// so that the reward is the single item and its amount is 2.
    /// </summary>
    static Row[] TransferRows =>
    [
        Wish("POST /auth/email_tokens", () => new EmailTokensTask { Param = { email = "a@b.jp", password = "pass1", password_confirmation = "pass1" } },
            """{"email":"a@b.jp","password":"pass1","password_confirmation":"pass1"}"""),
        Wish("POST /auth/email_tokens/confirm", () => new EmailTokensConfirmTask { Param = { token = "012345" } }, """{"token":"012345"}"""),
        Wish("GET /transfers", () => new TransfersTask(), answer: """{"transfer":{"available":true,"lastUpdatedAt":5}}""",
            then: task => task.Answer!.transfer is { available: true, lastUpdatedAt: 5 }),
        Wish("PUT /transfers", () => new TransfersUpdateTask(), $$"""{"preference":"{{Settings}}"}""", """{"transfer":{"lastUpdatedAt":5}}""",
            then: task => task.Answer!.transfer!.lastUpdatedAt == 5),
        Wish("GET /transfers/action", () => new TransfersActionTask(), answer: """{"transfer":{"preference":"x"}}""",
            then: task => task.Answer!.transfer!.preference == "x"),
        Wish("POST /user/pretransfer/validate", () => new PretransferTask { Param = { email = "a@b.jp", password = "pass1" } },
            """{"email":"a@b.jp","password":"pass1"}""",
            """{"user":{"id":12,"youthRank":3,"fullName":"Aoi","platform":"Linux"}}""",
            then: task => task.Model!.user is { id: 12, youthRank: 3, fullName: "Aoi" }),
        Wish("POST /auth/reissue_tokens", () => new ReissueTokensTask { Param = { email = "a@b.jp" } }, """{"user_id":0,"email":"a@b.jp"}"""),
        Wish("POST /auth/reissue_tokens/reissue",
            () => new ReissueTokensReissueTask { Param = { token = "012345", password = "pass2", password_confirmation = "pass2" } },
            """{"token":"012345","password":"pass2","password_confirmation":"pass2"}"""),
        Wish("POST /auth/removal_token_issuance", () => new DeleteAccountTokenIssuanceTask("a@b.jp"), """{"email":"a@b.jp"}"""),
        Wish("DELETE /auth/removes", () => new DeleteAccountTask("012345"), """{"auth_token":"012345"}"""),
        Wish("POST /zell/links_neo", () => new LinksPasswordTask(), answer: """{"password":"abc"}""",
            then: task => task.ResponseLinksCreate!.password == "abc"),
        Wish("GET /zell/prelinks/12", ShowOwnSchool, answer: """{"user":{"id":12}}""", then: task => task.PreLinks.Model!.user!.id == 12),
        Wish("POST /zell/prelinks", () => new PreLinksTask(PreLinksTask.Mode.Create, new() { userId = 13, password = "abc" }),
            """{"user_id":13,"password":"abc"}""",
            """{"user":{"id":13}}""", then: task => task.PreLinks.Model!.user!.id == 13),
        Wish("GET /zell/links/12", ShowLink, answer: """{"olg_id":"z9"}""", then: _ => PrefUtil.GetString(LinksTask.ZellGamesKey) == "z9"),
        Wish("GET /zell/links/12", ShowLink, answer: """{"olg_id":""}""", given: () => PrefUtil.SetString(LinksTask.ZellGamesKey, "z9"),
            then: _ => PrefUtil.GetString(LinksTask.ZellGamesKey) == "z9"),
        Wish("PATCH /serials", () => new SerialsTask { Param = { code = "ABC" } }, """{"code":"ABC"}""",
            """{"rewards":[{"giftableType":"Item::Medal","giftableId":1,"quantity":2}]}""",
            given: () => Player.Item.Set(new() { items = [] }), then: _ => Player.Item.Items.Single().Amount == 2),
        Wish("POST /vessik_user_tokens", () => new VessikTokenTask(), answer: """{"vessikCampaignId":3}""", then: task => task.Answer!.vessikCampaignId == 3),
    ];

    /// <summary>
    /// Is read while TransferRows is being built, thus before any row runs, and opens a school of
    /// its own for that. The row passes only if the export of this new school equals that of the
    /// one Of opens later. The text is put between quotes as it is, so it must not contain signs
    /// that JSON would escape.
    /// </summary>
    static string Settings
    {
        get
        {
            School.Open();
            return PreferenceMigrator.Export();
        }
    }
}
