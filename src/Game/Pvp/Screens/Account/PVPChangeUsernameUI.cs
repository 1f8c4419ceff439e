using System.Text;
using static Engine.Anchor;

namespace Trovano;

/// <summary>The choice of the name that others see. It is sent with its language in front: "[de]Krümel".</summary>
public sealed class PVPChangeUsernameUI : WindowScreen
{
    TextField input = null!;
    Text errorMsg = null!;
    GameObject cancelButton = null!;
    string idea = "";
    bool asked, isUnreachable;

    static PVPManager Races => PVPManager.Instance;
    static string Tag => $"[{Texts.Language}]";

    [Template("Ostrix/Prefabs/UI/PVP/PVPChangeUsernameUI")]
    static GameObject Build()
    {
        var root = Panel<PVPChangeUsernameUI>("PvPNameTitle", Hue.Blue, 600, 500, static ui =>
        [
            Kit.Text("About", "", Theme.Body, wraps: true).Term("PvPNameAbout").At(Top, 0, -76, 500, 70),
            Kit.Field("Name").At(Top, 0, -164, 480, 80).Is(out ui.input),
            Kit.Text("Error", "", Theme.Body.At(23).In(Hue.Red.Edge), wraps: true).BestFit().At(Top, 0, -252, 500, 62).Is(out ui.errorMsg),
            Kit.Button("Confirm", Hue.Green, "", style: Theme.Big).Term("ok").Main().At(Bottom, 0, 42, 320, 108).OnClick(ui, static s => s.OnConfirm()),
        ]);
        var screen = root.Get<PVPChangeUsernameUI>()!;
        screen.cancelButton = root.Find("Panel/Close")!;
        return root;
    }

    /// <summary>A new player needs a name, so he cannot close this window without one.</summary>
    public void TutorialMode() => cancelButton.On = false;

    public override void OnEnable()
    {
        input.OnlyShownLetters = true;
        input.Changed.Add(this, static (s, text) => s.OnValueChange(text));
        input.Finished.Add(this, static (s, _) => s.OnFinished());
        idea = Races.userData.playerName is "" ? Idea() : "";
        input.SetSilently(idea + WithoutTag(Races.userData.playerName));
        errorMsg.Value = "";
        // The player can write at once, without touching the field first.
        UIEvents.Select(input.Object);
    }

    /// <summary>Suggests a name, so that nobody has to think of one. Riders get theirs from the same names as their animals.</summary>
    static string Idea()
    {
        var names = AnimalCaptureController.Instance.nameGen;
        string gender = PlayerCustomizer.Instance.isMale ? "m" : "f", name = "";
        while (!Validate(name, langFix: false))
        {
            name = Name();
            // In some languages a single name is too short.
            if (name.Length < Races.data.playerNameMinSize) name += " " + Name();
        }
        return name;

        string Name() => names.GetLocalName(names.GenerateName(gender));
    }

    void OnValueChange(string text)
    {
        errorMsg.Value = "";
        // A player who writes a name of his own need not delete the suggestion first.
        if (idea != "" && text.StartsWith(idea, StringComparison.Ordinal)) text = text[idea.Length..];
        idea = "";
        input.SetSilently(TabooManager.Instance.Replace(text.TrimStart()) ?? "");
    }

    void OnFinished()
    {
        if (Input.KeyDown(Key.Enter)) OnConfirm();
    }

    static string WithoutTag(string name) => name.StartsWith('[') && name.IndexOf(']') is > 0 and var end ? name[(end + 1)..] : name;

    /// <summary>The server refuses names that are all dots and dashes.</summary>
    public static bool Validate(string text, bool langFix)
    {
        string name = (langFix ? WithoutTag(text) : text).Trim();
        return name.Length >= Races.data.playerNameMinSize && name.Length <= Races.data.playerNameMaxSize && name.EnumerateRunes().Any(Rune.IsLetterOrDigit);
    }

    public void OnConfirm()
    {
        string written = input.Value.Trim();
        if (asked) return;
        if (!Validate(written, langFix: false))
        {
            TellRule();
            return;
        }
        if (Tag + written == Races.userData.playerName)
        {
            base.Close();
            return;
        }
        asked = true;
        Races.net.UpdatePlayerName(Tag + written, done =>
        {
            asked = false;
            if (!Object.Alive) return;
            if (done) base.Close();
            else
            {
                // Without a network the player may leave without a name.
                errorMsg.Value = Texts.Get("noNetMessage");
                cancelButton.On = isUnreachable = true;
            }
            if (done && !Races.data.IsTutorialComplete) Report.Step(ThinkingDataTutorialConstants.PVP_ENTER_NAME);
        });
    }

    void TellRule() => errorMsg.Value = Texts.Format("PvPNameRule", Races.data.playerNameMinSize, Races.data.playerNameMaxSize);

    bool GivesUpRacing => Races.userData.playerName == "" && Races.data.IsTutorialComplete;

    protected override void AskToClose()
    {
        if (GivesUpRacing || isUnreachable || Validate(Races.userData.playerName, langFix: true)) Close();
        else TellRule();
    }

    /// <summary>A player without a name cannot race, so closing this window leads him out of the races.</summary>
    public override void Close()
    {
        if (GivesUpRacing) Races.ui.LeaveTheRaces(Object);
        base.Close();
    }
}
