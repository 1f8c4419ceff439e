using static Engine.Anchor;

namespace Trovano;

/// <summary>Tells where the tokens for decorations come from, and leads there.</summary>
public sealed class DecorationNoTokenUI : Component
{
    [Template("Ostrix/Prefabs/UI/Events/Anniversary2021/UI/DecorationNoToken_Anniversary2021")]
    static GameObject Build()
    {
        var root = Kit.Dialog("DecorationNoToken", "", Hue.Violet, 560, 420).Hidden().Term("customizedDecoration");
        var screen = root.Add<DecorationNoTokenUI>();
        root.Find("Panel")!.With(
            Kit.Text("About", "", Theme.Head.At(28), wraps: true).Term("decorationTokens").At(Centre, 0, 40, 470, 150),
            Kit.Button("Go", Hue.Green, "", style: Theme.Big).Term("badgeGo").Main().At(Bottom, 0, 36, 300, 104).OnClick(screen, static s => s.OnExchangeClick()),
            Kit.CloseButton().OnClick(screen, static s => s.OnBackClick()));
        return root;
    }

    public void Show() => Object.On = true;
    public void Hide() => Object.On = false;
    public void OnBackClick() => Hide();

    public void OnExchangeClick()
    {
        DecorationManager.Instance.decorationShipInfoUI?.HideAddRestoreCamera();
        Hide();
        SpecialEventManager.Instance.ShowMenuUI("", "");
    }
}
