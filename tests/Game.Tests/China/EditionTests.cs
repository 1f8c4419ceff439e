/*
 * Checks what FeatureDifferencesManager allows or hides in the global edition and in the one for
 * China. Begin sets the channel and loads the manager, and the tests then fill its ignore lists
 * themselves or change the language.
 */
namespace Game.Tests.China;

public class EditionTests : FreshGame
{
    static FeatureDifferencesManager Begin(string channel)
    {
        // The channel has to be set first, so that the edition check and the manager loaded after
        // it find the right one.
        PublisherLink.Channel = channel;
        _ = OstrixLocalization.IsChinaChannel();
        GamePrefabsLoader.LoadManagerPrefabs("FeatureDifferencesManager");
        return FeatureDifferencesManager.Instance;
    }

    [Theory]
    [InlineData("GooglePlay", true, false, "PaymentGlobal")]
    [InlineData("XIAOMI", false, true, "PaymentChina")]
    public void Each_edition_has_its_own(string channel, bool global, bool china, string payment)
    {
        var editions = Begin(channel);
        (editions.categoryIgnore, editions.hintIgnore, editions.missionsIgnore) = ([HatCategory.pimbo], ["Hats"], [7]);
        PaymentBase[] payments = [new("PaymentGlobal", []), new("PaymentChina", [])];
        Assert.Equal((global, global, payment), (editions.IsRate(), editions.IsSupportSubscribe(), editions.GetPayment(payments)?.Name));
        // The list holds only a null and the payment of the other edition. The answer must be
        // null, not the wrong payment.
        Assert.Null(editions.GetPayment([null, payments[china ? 0 : 1]]));
        Assert.Equal((china, false), (editions.IsIgnoreHat(HatCategory.pimbo), editions.IsIgnoreHat(HatCategory.standard)));
        Assert.Equal((china, false), (editions.IsIgnoreHint(new() { localisationKey = "Hats" }), editions.IsIgnoreHint(new() { localisationKey = "Far" })));
        // Missions work the other way round from hats and hints: the list applies in the global
        // edition. A null mission is never ignored.
        Assert.Equal((global, false, false),
            (editions.IsIgnoreMissions(new() { id = 7 }), editions.IsIgnoreMissions(new() { id = 8 }), editions.IsIgnoreMissions(null)));
    }

    [Theory]
    [InlineData("GooglePlay")]
    [InlineData("XIAOMI")]
    public void Hats_made_for_China_show_to_those_who_read_its_language(string channel)
    {
        // Both channels expect the same results, so the language alone decides about these hats.
        var editions = Begin(channel);
        Texts.Language = "zh-CN";
        Assert.False(editions.IsIgnoreHat(HatCategory.chinaOnly));
        Texts.Language = "zh-TW";
        Assert.True(editions.IsIgnoreHat(HatCategory.chinaOnly));
    }
}
