/*
 * Builds the dialog in which the player sets an age with a slider. The slider's handler keeps the
 * number in a local variable, which the confirm button reads when it is pressed, and updates the
 * label and the button with each change. The window learns the age through Tell, or through Leave
 * that the question was put off.
 */
using Publisher;

namespace Trovano;

/// <summary>Asks for the player's age on behalf of the register in China. It looks like the question of the other edition.</summary>
static class AgeCheckScreen
{
    public const string Years = "Years";
    const int Oldest = 99;

    public static GameObject Build(AgeWindow window)
    {
        int years = 0;
        var age = Kit.Text("Age", "?", Theme.Hero.At(96)).Wide(Anchor.Top, -236, 120, 40, 40);
        var confirm = Kit.Button("Confirm", Hue.Grey, Texts.Get("ageConfirm"), style: Theme.Big)
            .Main().Wide(Anchor.Bottom, 136, 116, 80, 80).OnClick(() => window.Tell(years));
        // Locked from the start, because the handler below runs only once the slider changes.
        confirm.Get<Button>()!.Interactable = false;
        // Whole steps, so the handler's cast to int loses nothing.
        var slider = Kit.Slider(Years, 0, 0, Oldest).Wide(Anchor.Top, -378, 64, 56, 56).Set<Slider>(static s => s.WholeNumbers = true).And<TypedAge>();
        slider.Get<Slider>()!.Changed.Add(value =>
        {
            age.Get<Text>()!.Value = Texts.Format("ageYears", years = (int)value);
            // 0 means that no age is chosen, so sliding back to it locks the button again.
            confirm.Get<Button>()!.Interactable = years > 0;
            confirm.Get<ButtonLook>()!.Hue = years > 0 ? Hue.Green : Hue.Grey;
        });
        return Kit.Dialog("AgeCheck", Texts.Get("ageCheckTitle"), Hue.Teal, 600, 780,
            Kit.Text("About", Texts.Get("ageCheckText"), Theme.Body.At(25), wraps: true).Wide(Anchor.Top, -76, 150, 44, 44),
            age, slider, confirm,
            Kit.Button("Later", Hue.Pale, Texts.Get("ageCheckLater")).SaysNo().OnClick(window.Leave).At(Anchor.Bottom, 0, 36, 260, 80));
    }
}
