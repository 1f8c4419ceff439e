using System.Text.Json;
using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>Whoever comes through a link lands on the screen that it names, as soon as he stands in his zoo.</summary>
public sealed partial class OstrixSDKManager
{
    const string Payload = "appsflyer_deeplink", Name = "deep_link_value";

    sealed class Link
    {
        public Deeplink Target;

        /// <summary>The zoo has been entered since the start.</summary>
        public bool Checked;
    }

    static readonly PerGame<Link> link = new(static () => new());

    public static Deeplink deepLink => link.Value.Target;

    /// <summary>Leaves a link for the game, as the service does that counts where players come from.</summary>
    public static void Leave(string name) => OstrixPackage.SaveNativeValue(Payload, new JsonObject { [Name] = name }.ToJsonString());

    /// <summary>The link's name. It is read once, whatever it says.</summary>
    public static string GetAdjustDeeplinkValue()
    {
        string payload = OstrixPackage.GetNativeValue(Payload);
        if (payload == "") return "";
        OstrixPackage.SaveNativeValue(Payload, "");
        try
        {
            return JsonNode.Parse(payload) is JsonObject values && values[Name] is JsonValue name && name.TryGetValue(out string? text) ? text : "";
        }
        // A name that stands there twice is told in another way.
        catch (Exception error) when (error is JsonException or ArgumentException)
        {
            Log.Error("A link cannot be read", error);
            return "";
        }
    }

    /// <summary>True leads the player elsewhere than home.</summary>
    public static bool HasDeeplink()
    {
        if (deepLink == Deeplink.None) link.Value.Target = TargetOf(GetAdjustDeeplinkValue());
        return deepLink != Deeplink.None;
    }

    static Deeplink TargetOf(string name) => name.Replace(" ", "").ToLowerInvariant() switch
    {
        "run" => Deeplink.Run,
        "selectmap" => Deeplink.SelectMap,
        "versionlatestactivitypage" or "christmas_2023" => Deeplink.SpecialEvent,
        "redemptioncode" => Deeplink.RedeemCode,
        "sale" => Deeplink.ShopSale,
        "unlockvipscreen" => Deeplink.VIP,
        "pvp" => Deeplink.PVP,
        "evolution" => Deeplink.Evolution,
        _ => Deeplink.None,
    };

    /// <param name="fromFoucs">The player comes back to the window; before he has seen his zoo, the link waits.</param>
    public static void GoDeepLinkLogic(bool fromFoucs)
    {
        if (!fromFoucs) link.Value.Checked = true;
        if (!link.Value.Checked || !HasDeeplink()) return;
        var target = deepLink;
        link.Value.Target = Deeplink.None;
        // Who is still being taught is not led away, and does not want it later.
        if (!TutorialController.Instance.IsComplete || !BadgeManager.Instance.IsTutorialComplete) return;
        Open(target);
        UIPopupManager.Instance.ContinuePopupExecute();
    }

    static void Open(Deeplink target)
    {
        var hud = UIController.Instance;
        switch (target)
        {
            case Deeplink.Run: GM.Instance.RideHere(); break;
            case Deeplink.SelectMap: hud.ShowLevelSelect(); break;
            case Deeplink.SpecialEvent: SpecialEventManager.Instance.Festival?.ShowMenuUI("", 0); break;
            case Deeplink.RedeemCode: hud.ShowMenu(); break;
            case Deeplink.ShopSale: hud.ShowShopAtPage(ShopUI.PageTarget.Sales, false); break;
            case Deeplink.VIP: VipManager.Instance.vipUIMgr.ShowMainUI(); break;
            case Deeplink.PVP: PVPManager.Instance.ui.ShowMainUI(); break;
            case Deeplink.Evolution when EvolutionManager.Instance.IsOpenEvoSystem(): EvolutionManager.Instance.ui.ShowMenuUI(); break;
        }
    }
}
