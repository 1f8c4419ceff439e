/*
 * Shows a grid of pictures, first the owned ones, then those on offer. A tap on an owned picture
 * only marks it in current, while a tap on one with a price starts a purchase. Nothing is sent
 * until OnConfirm, so closing the window otherwise drops the choice. RefreshView builds the grid
 * anew after each choice or purchase.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The pictures that the player owns, and those that he can win or buy.</summary>
public sealed class PVPChangeAvatarUI : WindowScreen
{
    GameObject list = null!;
    /// <summary>
    /// The marked picture, which may differ from the saved one until it is confirmed.
    /// </summary>
    string current = "";

    static PVPManager Races => PVPManager.Instance;

    [Template("Ostrix/Prefabs/UI/PVP/PVPChangeAvatarUI")]
    static GameObject Build() => Panel<PVPChangeAvatarUI>("PvPAvatarTitle", Hue.Blue, 640, 980, static ui =>
    [
        Faces().Fill(26, 66, 26, 166).Is(out ui.list),
        Kit.Button("Confirm", Hue.Green, "", style: Theme.Big).Term("ok").Main().At(Bottom, 0, 36, 320, 108).OnClick(ui, static s => s.OnConfirm()),
    ], isWide: true);

    static GameObject Faces()
    {
        var list = Kit.List("Faces");
        list.Rows.Add<Magnified>();
        return list;
    }

    public override void OnCreate() => this.HearsWhenShown(OstrixEventKey.IAP_PAY_CHANGE, RefreshView);

    /// <summary>
    /// Each opening starts from the saved picture. ShowChosen comes last, because RefreshView fills
    /// the list it works on.
    /// </summary>
    public override void OnEnable()
    {
        current = Races.userData.avatar;
        RefreshView();
        PVPShopItemUI.ShowChosen(list);
    }

    void RefreshView()
    {
        var data = Races.data;
        List<string> owned = data.GetOwnedAvatarList();
        bool runs = Races.IsSeasonRunning();
        // Leaves out owned pictures, hidden ones and those without a shop item. Items marked pvp
        // are offered only while a season runs.
        var more = data.avatarList.Where(face => face.show && !owned.Contains(face.id) && face.GetShopItem() is { } item && (runs || !item.pvp));
        var grid = Kit.Grid("Grid", 0, 150, 12, 138).Wide(Top, 0, 0).And<FitSize>();
        list.Rows.Refill([grid.With([.. owned.Select(id => Cell(id, null)), .. more.Select(face => Cell(face.id, face.GetShopItem()))])]);
    }

    GameObject Cell(string id, PVPOnlineData.PVPShopItem? price) =>
        PVPShopItemUI.Build(id, RewardType.PvpAvatar, 108, price, selected: id == current).OnClick(() => Choose(id, price));

    /// <summary>
    /// A null price means that the picture is owned, as RefreshView passes it. Buying does not mark
    /// the picture: it then needs a tap of its own.
    /// </summary>
    void Choose(string id, PVPOnlineData.PVPShopItem? price)
    {
        if (price is null)
        {
            current = id;
            RefreshView();
        }
        else price.Buy(RewardType.PvpAvatar, RefreshView);
    }

    /// <summary>If the player confirms the picture that he has already, nothing is sent.</summary>
    public void OnConfirm()
    {
        // Worked out once, before sending, so that the tutorial step below does not depend on what
        // UpdateAvatar does to the saved picture.
        bool isNew = current != "" && current != Races.userData.avatar;
        if (isNew) Races.net.UpdateAvatar(current, null);
        Close();
        if (isNew && !Races.data.IsTutorialComplete) Report.Step(ThinkingDataTutorialConstants.PVP_CHOOSE_AVATAR);
    }
}
