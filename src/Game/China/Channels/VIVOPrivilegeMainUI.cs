using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// The window for today's coins from vivo's game centre. It has a button to the game centre, then one to take the coins, and at last it tells that
/// they were taken.
/// </summary>
public sealed class VIVOPrivilegeMainUI : WindowScreen
{
    const string Launched = ChinaTexts.Term + "LAUNCH_FROM_GAME_CENTER", Got = ChinaTexts.Term + "GOT_REWARD";

    GameObject launch = null!, take = null!;
    Text words = null!;

    static VIVOPrivilegeManager Privilege => VIVOPrivilegeManager.Instance;

    [Template("Ostrix/Prefabs/UI/China/VIVO/VIVOPrivilegeMainUI")]
    static GameObject Build() => Panel<VIVOPrivilegeMainUI>("homePrivilege", Hue.Orange, 580, 620, static screen =>
    [
        Kit.Picture("Picture", "coinsPile", 170, Hue.Gold).At(Top, 0, -76, 230, 200),
        Kit.Badge("500", "Count").At(Top, 84, -242, 96, 44),
        Kit.Text("Words", "", Theme.Body.At(27), wraps: true).Wide(Top, -300, 126, 50, 50).Is(out screen.words),
        Kit.Button("Launch", Hue.Blue, "", style: Theme.Big.At(34)).Term("privilegeLaunch").Main().At(Bottom, 0, 42, 400, 108)
            .OnClick(static () => OstrixPackage.OpenReviewPage()).Is(out screen.launch),
        Kit.Button("Take", Hue.Green, "", style: Theme.Big.At(34)).Term(ChinaTexts.Term + "GET_IMMEDIATELY").Main().At(Bottom, 0, 42, 400, 108)
            .OnClick(screen, static s => s.OnGetClick()).Is(out screen.take),
    ]);

    /// <summary>Checked every frame, because the store may restart the game while this window is open.</summary>
    public override void OnUpdate()
    {
        (launch.On, take.On) = (Privilege.IsLaunch(), Privilege.IsGet());
        words.Term = Privilege.IsGot ? Got : Privilege.IsGet() ? Launched : "privilegeAbout";
    }

    void OnGetClick()
    {
        Privilege.Take();
        Close();
    }
}
