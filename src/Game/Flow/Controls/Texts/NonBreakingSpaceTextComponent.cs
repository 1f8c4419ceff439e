namespace Trovano;

/// <summary>Keeps the words of a label together where the lines around it may break.</summary>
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
