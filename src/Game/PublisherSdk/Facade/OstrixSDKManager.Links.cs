using System.Text.Json;
using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>Takes a player who has opened the game by a link to the screen that the link names, as soon as his zoo is open.</summary>
public sealed partial class OstrixSDKManager
{
    const string Payload = "appsflyer_deeplink", Name = "deep_link_value";

    sealed class Link
    {
        public Deeplink Target;

        /// <summary>True once the zoo was opened in this session.</summary>
        public bool Checked;
    }

    static readonly PerGame<Link> link = new(static () => new());

    public static Deeplink deepLink => link.Value.Target;

    /// <summary>Stores a link for the game, in the way in which the advertisers' service does it.</summary>
    public static void Leave(string name) => OstrixPackage.SaveNativeValue(Payload, new JsonObject { [Name] = name }.ToJsonString());

    /// <summary>The name in the waiting link. Reading it removes the link.</summary>
    public static string GetAdjustDeeplinkValue()
    {
        string payload = OstrixPackage.GetNativeValue(Payload);
        if (payload == "") return "";
        OstrixPackage.SaveNativeValue(Payload, "");
        try
        {
            return JsonNode.Parse(payload) is JsonObject values && values[Name] is JsonValue name && name.TryGetValue(out string? text) ? text : "";
        }
        // A field that stands there twice throws an ArgumentException.
        catch (Exception error) when (error is JsonException or ArgumentException)
        {
            Log.Error("A link cannot be read", error);
            return "";
        }
    }

    /// <summary>True if a link waits to be followed.</summary>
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

    /// <param name="fromFoucs">True when the player returns to the game's window. The link then waits until he has seen his zoo.</param>
    public static void GoDeepLinkLogic(bool fromFoucs)
    {
        if (!fromFoucs) link.Value.Checked = true;
        if (!link.Value.Checked || !HasDeeplink()) return;
        var target = deepLink;
        link.Value.Target = Deeplink.None;
        // During a lesson the link is not followed, and it is dropped.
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
