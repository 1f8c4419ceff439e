namespace Trovano;

/// <summary>Keeps the words of a label on one line, by making their spaces non-breaking.</summary>
public sealed class NonBreakingSpaceTextComponent : Component
{
    const char no_breaking_space = '\u00a0';

    public override void OnEnable() => OnTextChange();
    public override void OnAfterUpdate() => OnTextChange();

    void OnTextChange()
    {
        var text = Get<Text>()!;
        if (text.Value.Contains(' ')) text.Value = text.Value.Replace(' ', no_breaking_space);
    }
}
