namespace Engine;

public sealed partial class Text
{
    string? term;

    static Text() => Texts.Changed += Translate;

    /// <summary>A key of the text tables. The text is shown in the player's language, and again when he chooses another.</summary>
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
