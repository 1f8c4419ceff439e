/*
 * Builds a window with one row per sign-in day, a panel with a code, and a button to the store's
 * community page. Each time the window is enabled, the rows are made anew from RewardConfig.Read,
 * with one picture and description per gift. Nothing here grants a gift or changes the player's
 * progress.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// The page with the gifts for days on which the player signs in at the store 4399. The store itself hands them out; the game only shows the list and
/// a code.
/// </summary>
public sealed class ExchangeManager : WindowScreen
{
    /// <summary>
    /// Both the label and Copy use this constant, so the player copies just what the page shows.
    /// </summary>
    const string password = "73159";
    const float DayHeight = 158, ItemWidth = 138, ToastSeconds = 2;

    GameObject content = null!;

    [Template("Ostrix/Prefabs/UI/China/4399/ExchangeScreen4399")]
    static GameObject Build() => Panel<ExchangeManager>("signInsTitle", Hue.Orange, 660, 1120, static screen =>
    [
        Kit.List("Days", 14, Pages.NarrowestRow).Fill(34, 70, 34, 240).Is(out screen.content),
        Kit.Panel("Code", Look.Well).Wide(Bottom, 138, 92, 34, 34).With(
            Kit.Text("Label", "", Theme.Head.At(26), Left).Term("signInsCode").Fill(24, 0, 330, 0),
            Kit.Text("Password", password, Theme.Number.At(44)).At(Right, -196, 0, 170, 60),
            Kit.Button("Copy", Hue.Blue, "", style: Theme.Label.At(24)).Term("signInsCopy").At(Right, -14, 0, 168, 66).OnClick(screen, static s => s.Copy())),
        Kit.Button("Community", Hue.Green, "").Term("signInsHome").Main().At(Bottom, 0, 32, 320, 90).OnClick(screen, static s => s.Go4399BoxHome()),
    ], isWide: true);

    /// <summary>
    /// If the list cannot be read, Read returns no days and the window opens with an empty list.
    /// </summary>
    public override void OnEnable() => content.Rows.Refill(RewardConfig.Read().Select(Row));

    static GameObject Row(RewardConfig day) => Kit.Panel("Day", Look.Card).Sized(0, DayHeight).With(
        Kit.Text("Title", Texts.Format("signInsDay", day.dayName), Theme.Head.At(28)).At(Left, 14, 0, 120, 44),
        Kit.Row("Gifts", 6).Fill(140, 8, 8, 8).With([.. day.rewardInfos.Select(Gift)]));

    static GameObject Gift(RewardInfo reward)
    {
        var icon = Kit.Icon("Icon", reward.Type == RewardType.Coin ? "coinsPile" : "hearts", 92).At(Top, 0, -4);
        // The lookup runs for every type of gift. Only an id that names a known variant replaces
        // the icon chosen above with the animal's face.
        if (AnimalManager.Instance.GetAnimalVariant(reward.GoodsId) is { } animal) icon.Set<Image>(i => i.Sprite = AnimalFace.Of(animal));
        // The gifts' row leaves 8 free above and below, so a gift is 158 - 16 = 142 high.
        return Kit.Box("Gift").Sized(ItemWidth, DayHeight - 16).With(
            icon,
            Kit.Text("Name", RewardConfig.GetDescribe(reward), Theme.Small.At(20), wraps: true).Wide(Bottom, 0, 44));
    }

    void Go4399BoxHome() => OstrixPackage.OpenCommunity();

    void Copy()
    {
        Application.Clipboard = password;
        UIToast.ShowToast(Texts.Get("signInsCopied"), ToastSeconds);
    }
}
