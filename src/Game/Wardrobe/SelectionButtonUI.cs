using static Engine.Anchor;

namespace Trovano;

/// <summary>The main button of a tab: a set of buttons of which one is shown at a time.</summary>
public abstract class SelectionButtonUI : Component
{
    const float Width = 340, Height = 112;

    public GameObject? equipButton;

    internal static GameObject Face(string name, Hue hue, string term, string? icon = null) =>
        Kit.Button(name, hue, "", icon, style: Theme.Big.At(38)).Term(term).Main().At(Bottom, 0, 24, Width, Height).Hidden();

    /// <summary>A grey button that can't be pressed and only tells the player something.</summary>
    protected static GameObject Note(string name, string term, string icon)
    {
        var note = Kit.Button(name, Hue.Grey, "", icon, style: Theme.Big.At(34)).Term(term).At(Bottom, 0, 24, Width, Height).Hidden();
        note.Get<Button>()!.Interactable = false;
        return note;
    }
}
