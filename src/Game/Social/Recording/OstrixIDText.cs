namespace Trovano;

/// <summary>Shows the id by which the publisher knows this device. A touch copies it, for players who ask for help.</summary>
public sealed class OstrixIDText : Component
{
    public string id { get; private set; } = "";

    public static GameObject Build() => Kit.TouchArea("DeviceId").With(Kit.Text("Text", "", Theme.Tiny).BestFit().Fill()).And<Button>().And<OstrixIDText>();

    public override void OnStart()
    {
        id = OstrixDeviceID.GerDeviceID();
        Object.GetInChildren<Text>(hidden: true)?.Value = "OSTRIXID:" + id;
        Get<Button>()!.Click.Add(this, static label => label.Copy());
    }

    void Copy()
    {
        Application.Clipboard = id;
        UIToast.ShowToastClear(Texts.Get("friend_msg_copyid"), 1.5f);
    }
}
