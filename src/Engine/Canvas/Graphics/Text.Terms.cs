namespace Engine;

public sealed partial class Text
{
    string? term;

    static Text() => Texts.Changed += Translate;

    /// <summary>Shows the text of this term in the player's language, also after another one is chosen.</summary>
    public string? Term
    {
        get => term;
        set
        {
            term = value;
            if (Object is { Shown: true }) ShowTerm();
        }
    }

    public override void OnEnable()
    {
        base.OnEnable();
        ShowTerm();
    }

    void ShowTerm()
    {
        if (term is not null) Value = Texts.Find(term) ?? term;
    }

    static void Translate()
    {
        foreach (var component in Scene.Running<Text>()) (component as Text)?.ShowTerm();
        CanvasLayout.Changes++;
    }
}
