/*
 * Builds two dialogs from one layout, each registered under its own template path. Build makes the
 * window with only an OK button, and WithShop then adds the shop button to the same row. OK and
 * the back action both end in Close.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The windows for a player who has too few coins. The first one leads to the shop; the second is for places without a shop.</summary>
static class ShopPrompt
{
    [Template("Ostrix/Prefabs/UI/shop_prompt")]
    static GameObject WithShop()
    {
        var prompt = Build("shop_prompt");
        // The path relies on the row's name in Build. This button bypasses Close, so going to the
        // shop isn't reported as a refusal.
        prompt.Find("Panel/Buttons")!.Add(Kit.Button("Shop", Hue.Green, "", icon: "shop").Term("shop").And<UIVisibleWithShop>()
            .OnClick(static () => UIController.Instance.LackGameCoinsWarrningWindowToShop()));
        return prompt;
    }

    [Template("Ostrix/Prefabs/UI/shop_prompt_no_money")]
    static GameObject Alone() => Build("shop_prompt_no_money");

    static GameObject Build(string name)
    {
        var prompt = Kit.Dialog(name, "", Hue.Gold, 580, 470).Term("noCoinsTitle");
        prompt.Find("Panel")!.With(
            Kit.Icon("Coins", "coinsFew", 150).At(Top, 0, -70),
            Kit.Text("Words", "", Theme.Body.At(27), wraps: true).Term("noCoinsText").Wide(Top, -226, 90, 44, 44),
            Kit.Row("Buttons", 18, Centre).At(Bottom, 0, 42, 484, 96).With(
                Kit.Button("Close", Hue.Pale, "").Term("ok").OnClick(prompt, Close)));
        return prompt.And<UIBack>(b => b.hideUIEvent.Add(prompt, Close));
    }

    static void Close(GameObject prompt)
    {
        // If the controller closed no prompt, the window must leave by itself.
        if (!UIController.Instance.CloseShopPrompt()) prompt.Leave();
    }
}
